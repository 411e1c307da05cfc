import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import { text, type Worded } from '../http/text.ts';
import type { Potential, Wishes } from './records.ts';
import { isWaiting } from './stages.ts';

const WARNING: Worded<PotentialWarning> = {
  code: 'same_session',
  title: text('Déjà réservé ?', 'Already booked?'),
  description: text(
    'Vous avez <strong>déjà une demande en cours</strong> pour ce service à la même heure. En faire une autre ?',
    'You <strong>already have a request</strong> for this service at the same time. Make another one?',
  ),
};

/** Nobody is in two sessions at once: the customer may have pressed twice, or not seen an answer. */
export const warningsOfDuplicate = ({ universe, appointment }: Wishes, known: Potential[]) =>
  known.some(
    (potential) =>
      isWaiting(potential) &&
      potential.wishes.universe === universe &&
      potential.wishes.appointment === appointment,
  )
    ? [WARNING]
    : [];
