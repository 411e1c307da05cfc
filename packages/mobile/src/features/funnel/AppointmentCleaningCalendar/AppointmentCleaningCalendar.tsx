import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { getDefaultAppointmentMaxDate } from '@tolvik/common/slots/bookableDates';
import { actions } from '@/data/store/actions';
import { getPreviousBookingAppointment } from '@/data/store/slices/basket/selectors/bookings';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Calendar } from '@/ui/calendar/Calendar';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { TimeSlotsLoader } from '../shared/appointment/TimeSlotsLoader';
import { useRemoveClosedTimes } from '../shared/appointment/useRemoveClosedTimes';
import { useTimeSlots } from '../shared/appointment/useTimeSlots';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { useCleaningStepTitle } from '../shared/useCleaningStepTitle';
import { AlreadySessionModal } from './AlreadySessionModal';
import { RecurrenceText } from './RecurrenceText';
import { useFirstDay } from './useFirstDay';

/** Lets the customer choose the day of a cleaning, or of the first session of a regular cleaning. */
export function AppointmentCleaningCalendar() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isLoading = useTimeSlots();
  useRemoveClosedTimes();
  const { appointment, appointmentDate, weekly_recurrence, mode, updateAllOccurrences } = useAppSelector(
    ({ basket }) => basket,
  );
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const previousDay = useAppSelector(getPreviousBookingAppointment)?.primary;
  const { firstDay, markedDates, choose, refusal } = useFirstDay();

  const next = () => {
    if (!firstDay) return;
    // The chosen hours may not be available on another day.
    if (appointment.primary && !appointment.primary.isSame(firstDay, 'day'))
      dispatch(actions.basket.resetAppointments());
    dispatch(actions.basket.setAppointmentDate(firstDay));
    navigation.navigate('AppointmentHour');
  };
  return (
    <PotentialStepWrapper nextDisabled={!firstDay} onNext={next}>
      <AlreadySessionModal
        isOpen={refusal.isOpen}
        onClose={refusal.close}
        selectedDate={refusal.value}
        currentDate={appointmentDate}
      />
      <DescriptionHeader title={useCleaningStepTitle('cleaning_appointment_calendar')} />
      {isLoading ? (
        <TimeSlotsLoader />
      ) : (
        <>
          <Calendar
            minDate={minimumAppointment}
            maxDate={getDefaultAppointmentMaxDate(minimumAppointment)}
            current={formatStandardDate(appointmentDate ?? localDateTime())}
            markedDates={markedDates}
            onDayPress={choose}
          />
          {firstDay ? (
            <RecurrenceText
              weeklyRecurrence={weekly_recurrence}
              previousDay={previousDay}
              firstDay={firstDay}
              isModification={mode === 'modification'}
              shouldUpdateAllOccurrences={updateAllOccurrences}
            />
          ) : null}
        </>
      )}
    </PotentialStepWrapper>
  );
}
