import { isWeekDayAndOfficeHours } from '@tolvik/common/dates/compare';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import type { UserRecord } from '@tolvik/common/user';
import { Image, StyleSheet, View } from 'react-native';
import { useVariant } from '@/integrations/experiments/useVariant';
import { Card } from '@/ui/cards/Card';
import { Separator } from '@/ui/cards/Separator';
import { images } from '@/ui/images/images';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { ActionWithHint } from './ActionWithHint';
import { CallMeBack } from './CallMeBack';

const t = translate('screens.summary.childcare');

/** Only during office hours, when our team can call back on the same day. */
const useIsCallBackOffered = () => {
  const { value } = useVariant('cst-childcare-recurrent-summary-call-me-back');
  return value === 'treatment' && isWeekDayAndOfficeHours(localDateTime());
};

const PHOTO_SIZE = 74;

const styles = StyleSheet.create({
  card: { marginTop: 50, marginHorizontal: 20, padding: 20, paddingTop: 50, gap: 15 },
  photo: {
    position: 'absolute',
    top: -32,
    alignSelf: 'center',
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: PHOTO_SIZE / 2,
  },
  manager: { alignItems: 'center' },
  quote: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  closing: { alignSelf: 'flex-end' },
});

type ChildcareRecurringAppointmentCardProps = {
  onBookingButtonClick: () => void;
  onLaunchResearchClick: () => void;
  potentialPublicId: string;
  user?: UserRecord;
};

/** The next steps after the request: a call or a meeting with our team, or a direct search for a nanny. */
export function ChildcareRecurringAppointmentCard({
  onBookingButtonClick,
  onLaunchResearchClick,
  ...callMeBack
}: ChildcareRecurringAppointmentCardProps) {
  const isCallBackOffered = useIsCallBackOffered();
  const orSeparator = <Separator text={t('base.or').trim()} />;
  return (
    <Card style={styles.card}>
      <Image
        source={images.childcareManager}
        aria-label={`${t('.contact.name')} ${t('.contact.title')}`}
        style={styles.photo}
      />
      <View style={styles.manager}>
        <Text.MDBold>{t('.contact.name')}</Text.MDBold>
        <Text.SM centered>{t('.contact.title')}</Text.SM>
      </View>
      <View style={styles.quote}>
        <Title.XL color={colors.primary100}>“</Title.XL>
        <Text centered style={styles.words}>
          {t('.appointment')}
        </Text>
        <Title.XL color={colors.primary100} style={styles.closing}>
          ”
        </Title.XL>
      </View>
      {isCallBackOffered ? (
        <>
          <CallMeBack {...callMeBack} />
          {orSeparator}
        </>
      ) : null}
      <ActionWithHint iconName="calendar-filled" hint={t('.book_description')} onPress={onBookingButtonClick}>
        {t('.book')}
      </ActionWithHint>
      {orSeparator}
      <ActionWithHint
        iconName="child"
        hint={t('.launch_research_description')}
        onPress={onLaunchResearchClick}
      >
        {t('.launch_research')}
      </ActionWithHint>
    </Card>
  );
}
