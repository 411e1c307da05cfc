/*
 * Lays out the time step around a locally selected day and the appointment stored in the basket.
 * Picking a day updates the local state, and HoursOfDay follows with the deferred value. The state
 * of a modification, with its modal, progress and error, comes from one hook, whose opener is
 * passed on to useNextStep. That second hook supplies the handler of the next button and the state
 * of the other two modals.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useDeferredValue, useState } from 'react';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { TimeSlotsLoader } from '../shared/appointment/TimeSlotsLoader';
import { useRemoveClosedTimes } from '../shared/appointment/useRemoveClosedTimes';
import { MinimumPriceModal } from '../shared/minimumPrice/MinimumPriceModal';
import { ModificationErrors } from '../shared/modification/ModificationErrors';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { HoursOfDay } from './HoursOfDay';
import { ModifyAppointmentModal } from './modification/ModifyAppointmentModal';
import { useBookingModification } from './modification/useBookingModification';
import { SecondaryAppointmentModal } from './SecondaryAppointmentModal';
import { useNextStep } from './useNextStep';
import { useScreenTitle } from './useScreenTitle';

const t = translate('screens.appointment_hour');

/** Lets the customer choose a preferred time and alternatives. */
export function HourStep({ appointmentDate, universe }: { appointmentDate: DateTime; universe: Universe }) {
  useRemoveClosedTimes();
  const mode = useAppSelector(getBasketMode);
  const { primary } = useAppSelector(getAppointment);
  // While this is true, the loader takes the place of HoursOfDay, which unmounts and drops its own
  // state. The selected day is kept, because it lives in this component.
  const isLoading = useAppSelector(({ basket }) => basket.closedTimeSlots.isLoading);
  // Reads appointmentDate on mount only. A different day from the parent doesn't replace the
  // customer's selection later.
  const [selectedDate, setSelectedDate] = useState(appointmentDate);
  // Deferred: a tap on a day selects it at once, and its hours with the available pros render afterwards.
  const shownDate = useDeferredValue<DateTime | null>(selectedDate, null);
  // Has to come before useNextStep, which takes the opener of the modification modal as its
  // argument.
  const modification = useBookingModification();
  const { next, goToNextStep, otherTimesModal, minimumPrice } = useNextStep(
    modification.openModifyAppointmentModal,
  );
  const { minPriceModal } = minimumPrice;

  // The deferred day starts as null, so the first render shows the title and button without hours,
  // and React then renders the hours in a second pass. The price modal reads its texts with `?.`
  // because it stays rendered while closed, when there may be no value. Since useScreenTitle is a
  // hook called within this JSX, no early return may be placed above.
  return (
    <PotentialStepWrapper
      onNext={next}
      nextDisabled={!primary || modification.isModificationDisabled}
      nextLoading={modification.isModificationLoading}
      buttonTitle={t(mode === 'modifyAppointment' ? 'base.validate' : 'base.next')}
    >
      <SecondaryAppointmentModal
        isOpen={otherTimesModal.isOpen}
        close={otherTimesModal.close}
        navigate={goToNextStep}
      />
      <ModifyAppointmentModal
        isOpen={modification.isModifyAppointmentModalVisible}
        closeModal={modification.closeModifyAppointmentModal}
        submitModification={modification.submitModification}
      />
      <MinimumPriceModal
        isOpen={minPriceModal.isOpen}
        closeModal={minPriceModal.close}
        acceptMinPriceSurcharge={minimumPrice.acceptMinPriceSurcharge}
        minimumPrice={minPriceModal.value?.formattedMinPrice}
        surcharge={minPriceModal.value?.formattedSurcharge}
      />
      <ModificationErrors error={modification.modificationError} />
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
