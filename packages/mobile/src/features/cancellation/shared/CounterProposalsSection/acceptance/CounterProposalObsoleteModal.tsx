/*
 * Tells the customer that the proposal can't be accepted any more. As long as the booking may
 * still get counter-proposals, the text speaks of the continuing search; otherwise it comes from
 * the booking's current status. The parent owns the open state, and onPrimaryPress is the one
 * callback passed to the modal.
 */
import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { getStatusTexts } from '../../bookingDialog/bookingStatusTexts';

const t = translate('screens.booking_infos.counter_proposal_obsolete_modal');

type CounterProposalObsoleteModalProps = { booking: Booking; isOpen: boolean; onPrimaryPress: () => void };

/**
 * The word for "one" has to agree with a gender, so the default of the universe steps in when the
 * booking gives no preference.
 */
const getSearchText = ({ universe, pro_gender: proGender }: Booking) =>
  t('.content', {
    one: t(`base.one.${getPreferredGender(proGender) ?? getDefaultGenderByUniverse(universe)}`),
    proJob: getFormattedProJobDescription({ universe, proGender }),
  });

/** Says that a proposal has expired, and whether the search for a pro continues or another pro was faster. */
export function CounterProposalObsoleteModal({
  booking,
  isOpen,
  onPrimaryPress,
}: CounterProposalObsoleteModalProps) {
  const status = getStatusTexts(booking);
  // The status title is used only if the status has no text.
  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      primaryButton={{ children: t('.primary_button'), onPress: onPrimaryPress }}
    >
      <ModalContent>
        <Text centered>
          {mayHaveCounterProposals(booking) ? getSearchText(booking) : (status.text ?? status.title)}
        </Text>
      </ModalContent>
    </Modal>
  );
}
