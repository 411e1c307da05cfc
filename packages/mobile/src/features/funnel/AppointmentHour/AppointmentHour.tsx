/*
 * Shows the step of the booking funnel where a time is picked, once the basket has a day and a
 * universe. The basket in the store holds the appointment itself; the local state holds only which
 * day's hours are on view. That day goes down to HoursOfDay and comes back through its change
 * callback. The next button runs the handler of useNextStep, which is given the function that
 * opens the confirmation modal, and a confirmed change goes out through useBookingModification.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useDeferredValue, useState } from 'react';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getPreviousBookingAppointment } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode, isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { TimeSlotsLoader } from '../shared/appointment/TimeSlotsLoader';
import { useRemoveClosedTimes } from '../shared/appointment/useRemoveClosedTimes';
import { MinimumPriceModal } from '../shared/minimumPrice/MinimumPriceModal';
import { ModificationErrors } from '../shared/modification/ModificationErrors';
import { useBookingModification } from '../shared/modification/useBookingModification';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { HoursOfDay } from './HoursOfDay';
import { ModifyAppointmentModal } from './ModifyAppointmentModal';
import { SecondaryAppointmentModal } from './SecondaryAppointmentModal';
import { useNextStep } from './useNextStep';

const t = translate('screens.appointment_hour');

/**
 * Picks the title by mode first, then by universe, then by recurrence. The date appears only in
 * the title of a cleaning that doesn't recur, so the other titles stay the same whatever day is
 * passed in.
 */
const useScreenTitle = (appointmentDate: DateTime) => {
  const { universe, mode, updateAllOccurrences, weekly_recurrence } = useAppSelector(({ basket }) => basket);
  const isRecurringCleaning = useAppSelector(isRecurringCleaningSelector);
  if (mode === 'modification') {
    // A missing recurrence counts as 0. With 2 sessions a week and updateAllOccurrences set, the
    // title speaks of several sessions; with null, or with the flag off, it speaks of one.
    const changesSeveral = (weekly_recurrence ?? 0) > 0 && updateAllOccurrences;
    return t(changesSeveral ? '.titles.modification.multiple' : '.titles.modification.only_one');
  }
  if (!isCleaningReference(universe)) return t('.titles.main');
  if (isRecurringCleaning) return t('.titles.recurring');
  return t('.titles.spot', { date: formatDate(appointmentDate, FORMATS.DATE.WEEKDAY_DAY_MONTH) });
};

/** Lets the customer choose a preferred time and alternatives. */
function HourStep({ appointmentDate, universe }: { appointmentDate: DateTime; universe: Universe }) {
  useRemoveClosedTimes();
  const mode = useAppSelector(getBasketMode);
  const { primary } = useAppSelector(getAppointment);
  const isLoading = useAppSelector(({ basket }) => basket.closedTimeSlots.isLoading);
  // The basket's day is only the starting value: a later change of appointmentDate doesn't move
  // this state while the step is mounted. Kept here, the choice also survives loading, when
  // HoursOfDay is unmounted.
  const [selectedDate, setSelectedDate] = useState(appointmentDate);
  // Deferred: a tap on a day selects it at once, and its hours with the available pros render afterwards.
  const shownDate = useDeferredValue<DateTime | null>(selectedDate, null);
  const previousPrimary = useAppSelector(getPreviousBookingAppointment)?.primary;
  // Blocks a change that changes nothing. If the booking was at 10:00 and 10:00 on the same day is
  // still the preferred time, the button is off; 10:30 turns it on. Seconds are ignored, and
  // without a previous time this check blocks nothing.
  const isModificationDisabled =
    mode === 'modifyAppointment' && Boolean(previousPrimary && primary?.isSame(previousPrimary, 'minute'));
  const confirmation = useModalObject();
  const { submitModification, isModificationLoading, error } = useBookingModification();
  const { next, goToNextStep, otherTimesModal, minimumPrice } = useNextStep(confirmation.open);

  // useScreenTitle is a hook, though it is called inside the JSX below. An early return above this
  // line, or a condition around that call, would change the order of the hooks between renders.
  return (
    <PotentialStepWrapper
      onNext={next}
      nextDisabled={!primary || isModificationDisabled}
      nextLoading={isModificationLoading}
      buttonTitle={t(mode === 'modifyAppointment' ? 'base.validate' : 'base.next')}
    >
      <SecondaryAppointmentModal
        isOpen={otherTimesModal.isOpen}
        close={otherTimesModal.close}
        navigate={goToNextStep}
      />
      <ModifyAppointmentModal
        isOpen={confirmation.isOpen}
        closeModal={confirmation.close}
        submitModification={() => {
          // The modal closes before the request starts, so progress on the next button and an
          // error from ModificationErrors appear on the step itself.
          confirmation.close();
          submitModification();
        }}
      />
      <MinimumPriceModal {...minimumPrice} />
      <ModificationErrors error={error} />
      <DescriptionHeader title={useScreenTitle(appointmentDate)} text={t('.subtitles.main')} />
      {isLoading ? <TimeSlotsLoader /> : null}
      {shownDate && !isLoading ? (
        <HoursOfDay
          universe={universe}
          selectedDate={selectedDate}
          shownDate={shownDate}
          onDayChange={setSelectedDate}
        />
      ) : null}
    </PotentialStepWrapper>
  );
}

/** Renders nothing without a day: sending a modification resets the basket while this screen is still mounted. */
export function AppointmentHour() {
  const appointmentDate = useAppSelector(({ basket }) => basket.appointmentDate);
  const universe = useAppSelector(getCurrentUniverse);
  // Checking here lets HourStep take both values as present and call its hooks without conditions.
  // When either value goes, HourStep unmounts and loses its selected day.
  return appointmentDate && universe ? (
    <HourStep appointmentDate={appointmentDate} universe={universe} />
  ) : null;
}
