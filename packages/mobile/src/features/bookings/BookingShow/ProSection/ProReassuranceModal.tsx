import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CLEANING_CHARTER_LINK } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';
import { TextButton } from '@/ui/buttons/TextButton';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.pro.reassurance.modal');

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 335 / 176, marginBottom: 20 },
  content: { gap: 20 },
  paragraph: { alignItems: 'flex-start', gap: 5 },
});

const Paragraph = ({ title, text, children }: { title: string; text: string; children?: ReactNode }) => (
  <View style={styles.paragraph}>
    <Text.MDBold>{title}</Text.MDBold>
    <Text>{text}</Text>
    {children}
  </View>
);

type ProReassuranceModalProps = {
  isOpen: boolean;
  universeReference: UniverseReference;
  closeModal: () => void;
};

/** Explains how Tolvik vets and insures its pros. */
export const ProReassuranceModal = ({ isOpen, universeReference, closeModal }: ProReassuranceModalProps) => (
  <Modal
    isOpen={isOpen}
    title={t('.title')}
    onClose={closeModal}
    primaryButton={{ children: t('base.back'), onPress: closeModal }}
  >
    <ModalContent>
      <Image
        source={images.proWithMedal}
        accessible
        role="img"
        aria-label={t('.pro_img_alt')}
        style={styles.picture}
      />
      <View style={styles.content}>
        <Paragraph
          title={t('.vetted_profile.title')}
          text={t(`.vetted_profile.content.${universeReference}`)}
        />
        {isCleaningReference(universeReference) ? (
          <Paragraph title={t('.cleaning_charter.title')} text={t('.cleaning_charter.content')}>
            <TextButton onPress={() => openWebPage(CLEANING_CHARTER_LINK)}>
              {t('.cleaning_charter.button')}
            </TextButton>
          </Paragraph>
        ) : null}
        <Paragraph title={t('.insurance.tolvik.title')} text={t('.insurance.tolvik.content')} />
      </View>
    </ModalContent>
  </Modal>
);
