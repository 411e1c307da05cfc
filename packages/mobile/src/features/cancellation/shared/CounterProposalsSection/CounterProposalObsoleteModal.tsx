import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.counter_proposal_obsolete_modal');

type CounterProposalObsoleteModalProps = { booking: Booking; isOpen: boolean; onPrimaryPress: () => void };

/** Says that a proposal has expired, and that the search for a pro continues if none has accepted the request. */
export function CounterProposalObsoleteModal({
  booking,
  isOpen,
  onPrimaryPress,
}: CounterProposalObsoleteModalProps) {
  const { universe, pro_gender: proGender } = booking;
  const gender = getPreferredGender(proGender) ?? getDefaultGenderByUniverse(universe);
  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      primaryButton={{ children: t('.primary_button'), onPress: onPrimaryPress }}
    >
      <ModalContent>
        {mayHaveCounterProposals(booking) ? (
          <Text centered>
            {t('.content', {
              one: t(`base.one.${gender}`),
              proJob: getFormattedProJobDescription({ universe, proGender }),
            })}
          </Text>
        ) : null}
      </ModalContent>
    </Modal>
  );
}
