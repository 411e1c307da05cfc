/*
 * Picks one of three panels for a customer who can't make the appointment. The first lets the
 * customer change the time, the second leads to a conversation with the pro, and the last one just
 * cancels. The checks run in this order, so contacting the pro is offered when the app can't
 * change the order itself.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isPossibleToModify } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** The app has no screens to modify a childcare booking. */
const canChangeAppointment = (booking: Booking) =>
  !isChildcareReference(booking.universe) && Boolean(isPossibleToModify(booking));

/** Offers another time instead of a cancellation: the customer chooses it, or asks the pro for it. */
export const UnexpectedEvent = ({ booking, actions }: PanelProps) => {
  // A childcare booking never gets in here, whatever its status. Orders and requests share the
  // button and differ in the text.
  if (canChangeAppointment(booking))
    return (
      <>
        <Text>
          {t(
            isOrder(booking)
              ? '.cancel_reasons.unexpected_event.order.change_possible_text'
              : '.cancel_reasons.unexpected_event.potential.text',
          )}
        </Text>
        <CancelButton
          actions={actions}
          isLoading={actions.isModificationInitializing}
          onPress={actions.modifyAppointment}
        >
          {t('.change_booking_button')}
        </CancelButton>
        <CancelLink actions={actions} />
      </>
    );
  // Reached by orders that can't be changed here, including childcare orders. An order has a pro
  // to write to, and the button shows that name.
  if (isOrder(booking))
    return (
      <>
        <Text>{t('.cancel_reasons.unexpected_event.order.change_not_possible_text')}</Text>
        <CancelButton actions={actions} onPress={actions.contactPro}>
          {t('.contact_pro', { proName: getProName(booking) })}
        </CancelButton>
        <CancelLink actions={actions} />
      </>
    );
  // What remains is a request that can't be changed. There is no alternative to offer, so the main
  // button cancels and no link is needed below it.
  return (
    <CancelButton actions={actions} isLoading={actions.isCancelling} onPress={actions.submitCancel}>
      {t('.cancel_button')}
    </CancelButton>
  );
};
