/*
 * Lets the customer set time ranges for each weekday and describe availabilities in free text.
 * `useWeeklySchedules` owns the edited state, and each `DayLine` receives its own ranges and
 * errors along with the setter for the whole week. The next button stays disabled while any error
 * remains; pressing it runs `goOn`, which saves and then either navigates or opens the notice
 * about too few hours.
 */
import { WEEK_DAYS } from '@tolvik/common/dates/weekDays';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { WithSeparators } from '@/ui/cards/Separator';
import { Textarea } from '@/ui/inputs/Input';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { DayLine } from './DayLine';
import { useScheduleLayout } from './useScheduleLayout';
import { useWeeklySchedules } from './useWeeklySchedules';

const t = translate('screens.childcare_recurrent_appointment_schedules');

type NotEnoughHoursModalProps = { isOpen: boolean; onClose: () => void };

const NotEnoughHoursModal = ({ isOpen, onClose }: NotEnoughHoursModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.not_enough_hours.title')}
    texts={[t('.not_enough_hours.content')]}
    button={t('.not_enough_hours.button')}
  />
);

const styles = StyleSheet.create({ details: { marginVertical: 20 } });

export function ChildcareRecurrentAppointmentSchedules() {
  const week = useWeeklySchedules();
  // The header and the form share these margins, so they stay aligned: 10 at a relative width of
  // 320 or less, 20 above.
  const margins = { paddingHorizontal: useScheduleLayout().hasNarrowMargins ? 10 : 20 };
  // `setForm` goes down unwrapped because its identity is stable, which lets the memoised
  // `DayLine` skip days whose ranges and errors did not change.
  return (
    <PotentialStepWrapper withBasket={false} withKeyboard nextDisabled={!week.canContinue} onNext={week.goOn}>
      <NotEnoughHoursModal isOpen={week.notEnoughHours.isOpen} onClose={week.notEnoughHours.close} />
      <DescriptionHeader title={t('.titles.main')} text={t('.hint')} style={margins} />
      <View style={margins}>
        <WithSeparators>
          {WEEK_DAYS.map((weekday) => (
            <DayLine
              key={weekday.name}
              weekday={weekday}
              values={week.form[weekday.name]}
              errors={week.errors[`${weekday.name}_errors`]}
              setForm={week.setForm}
            />
          ))}
        </WithSeparators>
        <Textarea
          name="availabilities"
          placeholder={t('.availabilities.label')}
          message={t('inputs.placeholders.no_medical_information')}
          numberOfLines={5}
          value={week.availabilities}
          onChangeText={week.setAvailabilities}
          style={styles.details}
        />
      </View>
    </PotentialStepWrapper>
  );
}
