/*
 * Answers a customer who doesn't know what happens next, in the hope that no cancellation is
 * needed. The text is built from the pros chosen for the booking, its universe and the end of the
 * search. Below it, the main button keeps the booking and a link still cancels it.
 */
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import type { Booking } from '@tolvik/common/bookings/types';
import { isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { formatProNames } from '@tolvik/common/pros/proNames';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** Says which pros are asked, and until when they can answer. */
const explainNextStep = (booking: Booking) => {
  // Filtered once, so that the number and the names in the text agree: of three choices with two
  // wanted, the count is 2 and two names follow.
  const wantedPros = transformBackChoices(booking.pro_choices).filter(isWanted);
  return t('.cancel_reasons.confused_about_next_step.text_wanted_pro_choices', {
    count: wantedPros.length,
    proNames: formatProNames(wantedPros.map(({ pro }) => pro)),
    proJob: getFormattedProJobDescription({ universe: booking.universe }),
    noProTime: formatProSearchEnd(booking),
  });
};

/** Explains the next step, so that the customer may keep the booking. */
export const ConfusedAboutNextStep = ({ booking, actions }: PanelProps) => (
  <>
    <Text>{explainNextStep(booking)}</Text>
    <CancelButton actions={actions} onPress={actions.keepBooking}>
      {t('.keep_booking_button')}
    </CancelButton>
    <CancelLink actions={actions} />
  </>
);
