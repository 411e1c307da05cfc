import { getMarkersForDay } from '@tolvik/common/bookings/calendarMarkers';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { getDefaultAppointmentMaxDate } from '@tolvik/common/slots/bookableDates';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { isSmallDevice } from '@/core/config/device';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { Calendar } from '@/ui/calendar/Calendar';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { TimeChoice } from './TimeChoice';
import { useSpotAppointment } from './useSpotAppointment';

const t = translate('screens.childcare_spot_appointment');

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 20 },
  // Leaves enough room for the labels.
  narrow: { paddingHorizontal: 15 },
});

export function ChildcareSpotAppointment() {
  const { day, setDay, minimumAppointment, times, setTime, timeChoices, errors, canContinue, goOn } =
    useSpotAppointment();
  return (
    <PotentialStepWrapper nextDisabled={!canContinue} onNext={goOn}>
      <DescriptionHeader title={t('.titles.main')} />
      <Calendar
        minDate={minimumAppointment}
        maxDate={getDefaultAppointmentMaxDate()}
        current={formatStandardDate(day ?? minimumAppointment)}
        markedDates={getMarkersForDay({ day })}
        onDayPress={setDay}
      />
      {timeChoices ? (
        <View style={[styles.times, isSmallDevice() && styles.narrow]}>
          <TimeChoice
            name="start_time"
            label={t('.start_time')}
            choices={timeChoices.start}
            value={times.startTime}
            onChange={(startTime) => setTime({ startTime })}
            error={errors.start}
          />
          <TimeChoice
            name="end_time"
            label={t('.end_time')}
            choices={timeChoices.end}
            value={times.endTime}
            onChange={(endTime) => setTime({ endTime })}
            error={errors.end}
          />
        </View>
      ) : null}
    </PotentialStepWrapper>
  );
}
