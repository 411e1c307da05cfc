/*
 * Shows everything that belongs to one day: the caption of the pros, the day switcher and the grid
 * of hours, or a notice if no slot is open. useDayHours derives the slots and pros from the shown
 * day, and useHourChoice handles the presses and the question about other pros. The selected day
 * feeds only the switcher, while the hours follow the shown day.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaning } from '@tolvik/common/catalogue/universes';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getPreviousBookingAppointment } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';
import { ExclusiveToPreferredModal } from '../shared/appointment/ExclusiveToPreferredModal';
import { Caption } from './Caption';
import { HoursList } from './HoursList';
import { MultipleDays } from './MultipleDays';
import { useDayHours } from './useDayHours';
import { useHourChoice } from './useHourChoice';

const t = translate('screens.appointment_hour.hours_list');

type HoursOfDayProps = {
  universe: Universe;
  selectedDate: DateTime;
  /** The day whose hours are shown. It follows `selectedDate` with a short delay. */
  shownDate: DateTime;
  onDayChange: (day: DateTime) => void;
};

const styles = StyleSheet.create({ notice: { marginHorizontal: 20, marginTop: 10 } });

export function HoursOfDay({ universe, selectedDate, shownDate, onDayChange }: HoursOfDayProps) {
  // Uses the shown day, so the costly part waits for the deferred render. Passing selectedDate
  // would make each tap on a day wait for its hours.
  const { openSlots, markedSlots, nearPros, wantedPros, areAllWantedProChoicesExclusive } = useDayHours(
    shownDate,
    universe,
  );
  // Needs the result of useDayHours, so the two calls can't change places.
  const choice = useHourChoice(shownDate, nearPros.length > 0);
  const { primary, secondary } = useAppSelector(getAppointment);
  const previousAppointment = useAppSelector(getPreviousBookingAppointment);
  const mode = useAppSelector(getBasketMode);

  // The test is on openSlots, though the grid draws markedSlots. It comes after the hooks, which
  // must run on every render. The notice names the shown day, the one these slots belong to.
  if (openSlots.length === 0) {
    const date = formatDate(shownDate, FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT);
    return (
      <>
        <Caption selectedPros={wantedPros} nearPros={nearPros} />
        <View style={styles.notice}>
          <Alert type="info" content={t('.no_available_hours', { date })} />
        </View>
      </>
    );
  }
  // Closing and cancelling the question both count as declining; only submitting accepts other
  // pros. MultipleDays gets selectedDate, so its highlight moves at once while the grid still
  // shows the former day. Cleaning has no day switcher.
  return (
    <>
      <ExclusiveToPreferredModal
        selectedPros={wantedPros}
        universe={universe.reference}
        isOpen={choice.isAskingForOtherPros}
        onClose={choice.declineOtherPros}
        onCancel={choice.declineOtherPros}
        onSubmit={choice.acceptOtherPros}
      />
      <Caption selectedPros={wantedPros} nearPros={nearPros} />
      {isCleaning(universe) ? null : (
        <MultipleDays
          primary={primary}
          secondary={secondary}
          selectedDate={selectedDate}
          onDayChange={onDayChange}
        />
      )}
      <HoursList
        onHourPress={choice.onHourPress}
        date={shownDate}
        previousPrimary={mode === 'modification' ? null : previousAppointment?.primary}
        hours={markedSlots}
        primary={primary}
        secondary={secondary}
        areAllWantedProChoicesExclusive={areAllWantedProChoicesExclusive}
      />
    </>
  );
}
