import { getMarkersForDay } from '@tolvik/common/bookings/calendarMarkers';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getDefaultAppointmentMaxDate } from '@tolvik/common/slots/bookableDates';
import { translate } from '@tolvik/common/texts/translate';
import { actions } from '@/data/store/actions';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Calendar } from '@/ui/calendar/Calendar';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';

const t = translate('screens.appointment_calendar');

/** Calendar for appointments that are more than a week away. */
export function AppointmentCalendar() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { primary } = useAppSelector(getAppointment);
  const minimumAppointment = useAppSelector(getMinimumAppointment);

  const choose = (day: DateTime) => {
    dispatch(actions.basket.setAppointmentDate(day));
    navigation.navigate('AppointmentHour');
  };
  return (
    <PotentialStepWrapper>
      <DescriptionHeader title={t('.titles.main')} />
      <Calendar
        minDate={minimumAppointment}
        maxDate={getDefaultAppointmentMaxDate()}
        current={formatStandardDate(primary ?? minimumAppointment)}
        markedDates={getMarkersForDay({ day: primary })}
        onDayPress={choose}
      />
    </PotentialStepWrapper>
  );
}
