import { removeBoldMarks } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackReassurance } from '@/integrations/tracking/events/home';
import { SCREENS } from '@/navigation/screens';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { NavigationItemContent } from '@/ui/layout/NavigationItemContent';
import { NavigationItemContentSubtitle } from '@/ui/layout/NavigationItemContentSubtitle';
import { NavigationItemIcon } from '@/ui/layout/NavigationItemIcon';
import { NavigationItemTitle } from '@/ui/layout/NavigationItemTitle';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { Title } from '@/ui/typography/Title';
import { ReassuranceSectionInfoModal } from './ReassuranceSectionInfoModal';
import { REASSURANCE_TOPICS, type ReassuranceTopic } from './reassuranceTopics';

const t = translate('screens.home.reassurance');

const styles = StyleSheet.create({ title: { marginHorizontal: 20 }, section: { marginBottom: 20 } });

/** Reasons to trust our pros, each with more details in a dialog. */
export function ReassuranceSection() {
  const [selected, setSelected] = useState<ReassuranceTopic>();
  const open = (topic: ReassuranceTopic) => {
    setSelected(topic);
    trackReassurance({ screen: SCREENS.HOME, eventType: topic.eventType });
  };
  return (
    <View style={styles.section}>
      <Title.MD role="heading" style={styles.title}>
        {t('.title')}
      </Title.MD>
      <NavigationSection>
        {REASSURANCE_TOPICS.map((topic) => (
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
      <ReassuranceSectionInfoModal selectedSection={selected} onClose={() => setSelected(undefined)} />
    </View>
  );
}
