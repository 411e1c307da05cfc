/*
 * Defines the push notifications that events can return, together with the texts that phones show
 * for them. The keys of the texts are also the permitted event names: a new entry makes a new name
 * valid, and removing one makes its uses fail type checking. A push itself carries no text, only
 * the kind of booking, the event name and the public id.
 */
import type { BookingType } from '@tolvik/common/bookings/types';
import { text } from '../http/text.ts';

/** What phones show for each push notification. */
export const PUSH_TEXTS = {
  confirmed: text('Votre session est confirmée !', 'Your session is confirmed!'),
  no_pros: text('Aucun pro n’est disponible', 'No pro is available'),
  new_counter_proposal: text('Un pro vous propose un autre horaire', 'A pro suggests another time'),
  counter_proposal_expired: text(
    'Les autres horaires ne sont plus disponibles',
    'The other times are no longer available',
  ),
  exclusive_pro_no_response: text('Votre pro n’a pas encore répondu', 'Your pro has not answered yet'),
  order_pro_replacement: text(
    'Un autre pro a accepté votre demande',
    'Another pro has accepted your request',
  ),
  preparation_message: text('Votre session va commencer', 'Your session is about to start'),
  customer_survey: text('Comment s’est passée votre session ?', 'How was your session?'),
  user_tip: text('Envie de laisser un pourboire ?', 'Would you like to leave a tip?'),
  pro_cancellation: text('Votre pro a dû annuler', 'Your pro had to cancel'),
  new_message: text('Votre pro vous a écrit', 'Your pro has sent you a message'),
  order_change_request_accepted: text(
    'Votre pro a accepté le changement',
    'Your pro has accepted the change',
  ),
  pro_change_applied: text('Votre pro a modifié la réservation', 'Your pro has changed the booking'),
  debit_failed: text('Votre paiement a échoué', 'Your payment has failed'),
  debit_preauthorization_failed: text(
    'Votre banque demande une confirmation',
    'Your bank asks for a confirmation',
  ),
};

/** The data of a push notification. The app refetches the booking when it receives one. */
export type Push = { type: BookingType; event: keyof typeof PUSH_TEXTS; id: string };

/**
 * Accepts anything with a public id, so sessions and requests both fit. The type is not derived
 * from the object: the caller must pass 'order' for a session and 'potential' for a request, or
 * the id would be read as the wrong kind of booking.
 */
export const push = (
  type: BookingType,
  event: Push['event'],
  { public_id }: { public_id: string },
): Push => ({
  type,
  event,
  id: public_id,
});
