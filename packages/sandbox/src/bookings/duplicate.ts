import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import { type Multilingual, text } from '../http/text.ts';
import type { BookingDetails, Potential } from './records.ts';
import { isWaiting } from './stages.ts';

const WARNING: Multilingual<PotentialWarning> = {
  code: 'same_session',
  title: text('Déjà réservé ?', 'Already booked?'),
  description: text(
    'Vous avez <strong>déjà une demande en cours</strong> pour ce service à la même heure. En faire une autre ?',
    'You <strong>already have a request</strong> for this service at the same time. Make another one?',
  ),
};

/** Warns about a second request for the same time: the customer may have pressed twice, or lost the first response. */
export const getDuplicateWarnings = ({ universe, appointment }: BookingDetails, known: Potential[]) =>
  known.some(
    (potential) =>
      isWaiting(potential) &&
      potential.details.universe === universe &&
      potential.details.appointment === appointment,
  )
    ? [WARNING]
    : [];
