import type { Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { ExclusiveToPreferredModal } from '../shared/appointment/ExclusiveToPreferredModal';
import { useForgetClosedTimes } from '../shared/appointment/useForgetClosedTimes';
import { MinimumPriceModal } from '../shared/minimumPrice/MinimumPriceModal';
import { ModificationErrors } from '../shared/modification/ModificationErrors';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { Caption } from './Caption';
import { Hours } from './Hours';
import { ModifyAppointmentModal } from './modification/ModifyAppointmentModal';
import { useBookingModification } from './modification/useBookingModification';
import { SecondaryAppointmentModal } from './SecondaryAppointmentModal';
import { useDayHours } from './useDayHours';
import { useHourChoice } from './useHourChoice';
import { useNextStep } from './useNextStep';
import { useScreenTitle } from './useScreenTitle';

const t = translate('screens.appointment_hour');

/** The customer's first choice of a time, and the others that would do. */
export function HoursOfDay({ appointmentDate, universe }: { appointmentDate: DateTime; universe: Universe }) {
  const [selectedDate, setSelectedDate] = useState(appointmentDate);
  useForgetClosedTimes();
  const mode = useAppSelector(getBasketMode);
  const { primary } = useAppSelector(getAppointment);
  const hours = useDayHours(selectedDate, universe);
  const choice = useHourChoice(selectedDate, hours.nearPros.length > 0);
  const modification = useBookingModification();
  const { next, moveOn, otherTimesModal, minimumPrice } = useNextStep(
    modification.openModifyAppointmentModal,
  );
  const { minPriceModal } = minimumPrice;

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
        navigate={moveOn}
      />
      <ExclusiveToPreferredModal
        selectedPros={hours.wantedPros}
        universe={universe.reference}
        isOpen={choice.isAskingForOtherPros}
        onClose={choice.keepToPros}
        onCancel={choice.keepToPros}
        onSubmit={choice.acceptOtherPros}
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
      <ModificationErrors errors={modification.modificationErrors} />
      <DescriptionHeader title={useScreenTitle(appointmentDate)} text={t('.subtitles.main')} />
      <Caption selectedPros={hours.wantedPros} nearPros={hours.nearPros} />
      <Hours
        hours={hours}
        universe={universe}
        selectedDate={selectedDate}
        onDayChange={setSelectedDate}
        onHourPress={choice.onHourPress}
      />
    </PotentialStepWrapper>
  );
}
