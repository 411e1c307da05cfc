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

const listHours = ({ schedules = [] }: BookingDetails) =>
  schedules.map(({ weekday, starts_at, ends_at }) => `${weekday} ${starts_at} ${ends_at}`).join();

/** Regular childcare is requested for the hours of a week, without an appointment. */
const isAtSameTime = (one: BookingDetails, other: BookingDetails) =>
  one.appointment ? one.appointment === other.appointment : listHours(one) === listHours(other);

/**
 * Warns if the customer already has this service at this time, requested or accepted by a pro: they may have pressed
 * twice, or lost the first response. Two services at the same time are fine, such as a haircut during the cleaning.
 */
export const getDuplicateWarnings = (call: Call, details: BookingDetails) =>
  [...ownPotentials(call).filter(isWaiting), ...ownOrders(call).filter(isAccepted)].some(
    (known) => known.details.universe === details.universe && isAtSameTime(details, known.details),
  )
    ? [WARNING]
    : [];
