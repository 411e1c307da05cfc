import type { CareReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.instant_tax_credit');

const PARAGRAPHS = ['eligibility', 'pay_in_advance', 'payment'] as const;

type InstantTaxCreditInfoProps = { isOpen: boolean; onClose: () => void; universeReference: CareReference };

const styles = StyleSheet.create({
  content: { gap: 15 },
});

/** Explains what the tax credit is, who gets it, and how the customer pays. */
export const InstantTaxCreditInfo = ({ isOpen, onClose, universeReference }: InstantTaxCreditInfoProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('base.got_it'), onPress: onClose }}
  >
    <ModalContent>
      <View style={styles.content}>
        <ModalPicture source={images.recap.instantTaxCredit} />
        {PARAGRAPHS.map((paragraph) => (
          <Text key={paragraph}>{t(`.content.${universeReference}.${paragraph}`)}</Text>
        ))}
        {isCleaningReference(universeReference) ? <Text>{t('.content.cleaning.bank_card')}</Text> : null}
      </View>
    </ModalContent>
  </Modal>
);
