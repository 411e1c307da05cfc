/*
 * Makes up the reviews of a pro from a fixed pool of comments. The pro's id chooses the comments
 * and the given day sets their dates, so the same arguments give the same reviews; the universe
 * only affects the service title.
 */
import type { ProReview } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { addDays } from '../clock.ts';
import { type Multilingual, type Text, text } from '../http/text.ts';
import type { Pro } from './pros.ts';
import { universeTitle } from './titles.ts';

type Comment = { rate: number; author: string; comment: Text };

/**
 * Neighbouring entries appear together, so adding or moving one changes the selections of several
 * pros.
 */
const COMMENTS: Comment[] = [
  {
    rate: 5,
    author: 'Hélène',
    comment: text(
      'Ponctuelle, souriante et efficace. Merci !',
      'On time, cheerful and efficient. Thank you!',
    ),
  },
  {
    rate: 4.5,
    author: 'Marc',
    comment: text('Très bon travail, je recommande.', 'Very good work, I recommend it.'),
  },
  {
    rate: 5,
    author: 'Aïcha',
    comment: text(
      'Troisième rendez-vous et toujours le même soin. On se sent en confiance. Je ne changerais pour rien au monde.',
      'Our third appointment, with the same care each time. We feel at ease. I would not change for the world.',
    ),
  },
  {
    rate: 3.5,
    author: 'Paul',
    comment: text('Un peu de retard, mais le résultat est là.', 'A little late, but a good result.'),
  },
  { rate: 5, author: 'Emma', comment: text('Parfait.', 'Perfect.') },
  {
    rate: 4.5,
    author: 'Julien',
    comment: text('À l’heure, et de bon conseil.', 'On time, and full of good advice.'),
  },
];

/** Three reviews, newest first. Each pro gets a different selection. */
export const reviewsOf = (pro: Pro, universe: UniverseReference, today: string): Multilingual<ProReview>[] =>
  [0, 1, 2].flatMap((index) => {
    // Takes three neighbours and wraps at the end: id 101 with six comments gives 5, 0 and 1, so
    // Julien, Hélène and Marc. Their dates lie 9, 26 and 43 days back.
    const comment = COMMENTS[(pro.id + index) % COMMENTS.length];
    // flatMap drops the empty array, so a pro without reviews gets an empty list.
    if (!comment || pro.reviews === 0) return [];
    return {
      id: `${pro.public_id}_${index}`,
      pro_rate: comment.rate,
      pro_comment: comment.comment,
      created_at: `${addDays(today, -9 - 17 * index)} 19:20:00`,
      order: {
        user: { first_name: comment.author },
        prestations_humanized: universeTitle(universe),
      },
    };
  });
