import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import type { Call } from '../http/response.ts';
import { type Multilingual, text } from '../http/text.ts';
import { ownOrders, ownPotentials } from './find.ts';
import type { BookingDetails } from './records.ts';
import { isAccepted, isWaiting } from './stages.ts';

const WARNING: Multilingual<PotentialWarning> = {
  code: 'same_session',
  title: text('Déjà réservé ?', 'Already booked?'),
  description: text(
    'Vous avez <strong>déjà ce service</strong> à la même heure. Le réserver une deuxième fois ?',
    'You <strong>already have this service</strong> at the same time. Book it a second time?',
  ),
};

/**
 * Warns if the customer already has this service at this time, requested or accepted by a pro: they may have pressed
 * twice, or lost the first response. Two services at the same time are fine, such as a haircut during the cleaning.
 */
export const getDuplicateWarnings = (call: Call, details: BookingDetails) =>
  [...ownPotentials(call).filter(isWaiting), ...ownOrders(call).filter(isAccepted)].some(
    ({ details: known }) => known.universe === details.universe && known.appointment === details.appointment,
  )
    ? [WARNING]
    : [];
