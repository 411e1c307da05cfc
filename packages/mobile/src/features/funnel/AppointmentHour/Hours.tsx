/*
 * Connects the computed hours of a day with the basket and the navigation, and shows either the
 * list of hours or a notice that the day has none. The hours arrive ready-made through the props,
 * while the appointment, the previous booking, the mode and the loading flag are read from the
 * store. Choices of a day or an hour are passed up to the parent's callbacks.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getPreviousBookingAppointment } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { Alert } from '@/ui/alerts/Alert';
import type { DayProps } from '../shared/appointment/Day';
import type { HourPress } from './Hour';
import { HoursList } from './HoursList';
import type { useDayHours } from './useDayHours';

const t = translate('screens.appointment_hour.hours_list');

type HoursProps = {
  /**
   * Typed from the hook itself, so a change to what useDayHours returns shows up here as a type
   * error.
   */
  hours: ReturnType<typeof useDayHours>;
  universe: Universe;
  selectedDate: DateTime;
  onDayChange: (day: DateTime) => void;
  onHourPress: (press: HourPress) => void;
};

const styles = StyleSheet.create({ notice: { marginHorizontal: 20, marginTop: 10 } });

export function Hours({ hours, universe, selectedDate, onDayChange, onHourPress }: HoursProps) {
  const navigation = useMainStackNavigation();
  const { primary, secondary } = useAppSelector(getAppointment);
  const previousAppointment = useAppSelector(getPreviousBookingAppointment);
  // An empty list means "no hours" only once this is false. During loading the list is rendered
  // even with no open slot, so the notice doesn't flash up before the answer.
  const isLoading = useAppSelector(({ basket }) => basket.closedTimeSlots.isLoading);
  const mode = useAppSelector(getBasketMode);
  // Unwraps the day from the object that a day press delivers. The callback keeps its identity for
  // as long as the parent passes the same onDayChange.
  const showDay = useCallback<DayProps['onDayPress']>(
    ({ selectedDay }) => onDayChange(selectedDay),
    [onDayChange],
  );

  // What is closed may open with the answer that is on its way.
  if (!isLoading && hours.openSlots.length === 0) {
    return (
      <View style={styles.notice}>
        <Alert
          type="info"
          content={t('.no_available_hours', {
            date: formatDate(selectedDate, FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT),
          })}
        />
      </View>
    );
  }
  // With `pop: true` the navigation returns to the day step already in the stack, where a plain
  // navigate could put a second copy on top.
  return (
    <HoursList
      onHourPress={onHourPress}
      selectedDate={selectedDate}
      navigateToAnotherDay={showDay}
      // The step of the days is open below.
      navigateToAppointmentDay={() => navigation.navigate(SCREENS.APPOINTMENT_DAY, undefined, { pop: true })}
      universe={universe}
      previousAppointment={previousAppointment}
      isLoading={isLoading}
      initialMarkedHours={hours.markedSlots}
      availableHours={hours.openSlots}
      primary={primary}
      secondary={secondary}
      areAllWantedProChoicesExclusive={hours.areAllWantedProChoicesExclusive}
      shouldShowPreviousPrimary={mode !== 'modification'}
    />
  );
}
