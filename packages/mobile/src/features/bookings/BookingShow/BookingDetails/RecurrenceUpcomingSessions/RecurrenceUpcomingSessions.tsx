/*
 * Lists the next sessions of a regular cleaning and closes with a sentence about the frequency. A
 * long list starts collapsed. The button below it flips one boolean, and this boolean and the
 * number of sessions decide which rows appear, whether the frequency does and what the button
 * says. A press on a row comes back through `onPress` with the public id, and the navigation
 * happens here.
 */
import { composeFormattedAppointmentRecurrence } from '@tolvik/common/bookings/appointmentTexts';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useMainStackNavigation } from '@/navigation/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { WithSeparators } from '@/ui/cards/Separator';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { RecurrenceOrderPreview, rowStyles } from './RecurrenceOrderPreview';

const t = translate('screens.booking_infos.recurrence_orders.next_recurrences');

/**
 * Both the number of rows in a collapsed list and the length from which a list can be collapsed.
 */
const INITIAL_MAX_SESSIONS_SHOWN = 5;

const styles = StyleSheet.create({
  title: { marginBottom: 5 },
  toggle: { marginTop: 5 },
  row: { flexDirection: 'row', alignItems: 'center' },
  infinite: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ink10 },
});

/** Says how often the cleaning takes place after the last session in the list. */
function RecurrenceTextPreview({ booking }: { booking: OrderRecord }) {
  // `recurrence_next_appointment` keeps the sentence on the usual day when the booking on screen
  // was moved to another one.
  const { then } = composeFormattedAppointmentRecurrence(
    booking.appointment,
    booking.weekly_recurrence,
    booking.recurrence_next_appointment,
  );
  return (
    <View style={[styles.row, rowStyles.row]}>
      <View style={[rowStyles.tile, styles.infinite]}>
        <Icon name="infinite" size={30} />
      </View>
      <Text.MDBold style={rowStyles.text}>{`${capitalize(then)}.`}</Text.MDBold>
    </View>
  );
}

/** The next sessions of a regular cleaning. A press on a session opens its details. */
export function RecurrenceUpcomingSessions({ booking }: { booking: OrderRecord }) {
  const navigation = useMainStackNavigation();
  const { value: isExpanded, toggle } = useBoolean(false);
  // Without sessions the list can't be collapsed, so the heading and the frequency remain.
  const sessions = booking.recurrence_orders ?? [];
  // With exactly five sessions no session is hidden, but the button still appears, because it
  // reveals the frequency. With three there is no button, and the frequency shows at once.
  const isCollapsible = sessions.length >= INITIAL_MAX_SESSIONS_SHOWN;
  // The frequency continues from the last session, so below a shortened list it would pass over
  // the hidden ones.
  const areAllShown = isExpanded || !isCollapsible;
  return (
    <View role="group" aria-label={t('.title')}>
      <Title.MD role="heading" style={styles.title}>
        {t('.title')}
      </Title.MD>
      <WithSeparators>
        {(areAllShown ? sessions : sessions.slice(0, INITIAL_MAX_SESSIONS_SHOWN)).map((session) => (
          <RecurrenceOrderPreview
            key={session.public_id}
            recurrenceOrder={session}
            onPress={(publicId) => navigation.navigate('RecurrenceOrderDetails', { publicId })}
          />
        ))}
        {areAllShown ? <RecurrenceTextPreview booking={booking} /> : null}
      </WithSeparators>
      {isCollapsible ? (
        <View style={styles.toggle}>
          <TextButton centered onPress={toggle}>
            {t(isExpanded ? '.button.show_less' : '.button.show_more')}
          </TextButton>
        </View>
      ) : null}
    </View>
  );
}
