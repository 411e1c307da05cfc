import { removeBoldMarks } from '@tolvik/common/format/text';
import type { TextName } from '@tolvik/common/texts/TextKey';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { trackReassurance } from '@/integrations/tracking/events/home';
import type { IconName } from '@/ui/icons/Icon';
import { commonImages } from '@/ui/images/commonImages';
import {
  NavigationItem,
  NavigationItemContent,
  NavigationItemContentSubtitle,
  NavigationItemIcon,
  NavigationItemTitle,
} from '@/ui/layout/NavigationItem';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { Spacer } from '@/ui/tokens/Spacer';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.home.reassurance');

type Topic = {
  /** Key of its texts. */
  name: TextName<'screens.home.reassurance.sections'>;
  icon: IconName;
  eventType: Parameters<typeof trackReassurance>[0]['eventType'];
  picture: ImageSourcePropType;
};

const TOPICS: Topic[] = [
  {
    name: 'how_it_work',
    icon: 'heart',
    eventType: 'SecureBookingClick',
    picture: commonImages.puzzleLastPiece,
  },
  { name: 'pros', icon: 'rating-full', eventType: 'VettedProsClick', picture: commonImages.proWithMedal },
  {
    name: 'cancellation_before_session',
    icon: 'check-circle',
    eventType: 'CancellationClick',
    picture: commonImages.phonePickUp,
  },
  { name: 'tolvik', icon: 'check-shield', eventType: 'InsuranceClick', picture: commonImages.everythingOk },
];

const styles = StyleSheet.create({ title: { marginHorizontal: 20 }, section: { marginBottom: 20 } });

type ReassuranceSectionInfoModalProps = { selectedSection: Topic; onClose: () => void };

const ReassuranceSectionInfoModal = ({
  selectedSection: { name, picture },
  onClose,
}: ReassuranceSectionInfoModalProps) => (
  <Modal
    isOpen
    title={t(`.sections.${name}.modal.title`)}
    onClose={onClose}
    primaryButton={{ children: t('base.got_it'), onPress: onClose }}
  >
    <ModalContent>
      <ModalPicture source={picture} />
      <Spacer.Vertical spaces={4} />
      <Text.MD centered>{t(`.sections.${name}.modal.content`)}</Text.MD>
    </ModalContent>
  </Modal>
);

/** Reasons to trust our pros, each with more details in a dialog. */
export function ReassuranceSection() {
  const [selectedSection, setSelectedSection] = useState<Topic>();
  const open = (topic: Topic) => {
    setSelectedSection(topic);
    trackReassurance({ screen: 'Home', eventType: topic.eventType });
  };
  return (
    <View style={styles.section}>
      <Title.MD role="heading" style={styles.title}>
        {t('.title')}
      </Title.MD>
      <NavigationSection>
        {TOPICS.map((topic) => (
          <NavigationItem
            key={topic.name}
            label={removeBoldMarks(t(`.sections.${topic.name}.title`))}
            onPress={() => open(topic)}
          >
            <NavigationItemIcon name={topic.icon} />
            <NavigationItemContent>
              <NavigationItemTitle>{t(`.sections.${topic.name}.title`)}</NavigationItemTitle>
              <NavigationItemContentSubtitle level={1}>
                {t(`.sections.${topic.name}.subtitle`)}
              </NavigationItemContentSubtitle>
            </NavigationItemContent>
          </NavigationItem>
        ))}
      </NavigationSection>
      {selectedSection ? (
        <ReassuranceSectionInfoModal
          selectedSection={selectedSection}
          onClose={() => setSelectedSection(undefined)}
        />
      ) : null}
    </View>
  );
}
