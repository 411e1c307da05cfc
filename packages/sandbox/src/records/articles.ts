import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { sandboxUrl, type Text, text } from '../http/text.ts';

/** A block of rich text, with one of the CMS's block types. */
export type Block = { type: 'paragraph' | 'heading4' | 'list-item' | 'o-list-item'; words: Text };

export type Article = {
  id: string;
  universe: UniverseReference;
  published: string;
  title: Text;
  /** The text on the card in the newsfeed. */
  preview: Block[];
  button: Text;
  /** The full article. Without one, the card starts a booking. */
  body?: Block[];
};

const block =
  (type: Block['type']) =>
  (french: string, english: string): Block => ({ type, words: text(french, english) });
const paragraph = block('paragraph');
const heading = block('heading4');
const item = block('list-item');
const step = block('o-list-item');

/** Newest first. */
export const ARTICLES: Article[] = [
  {
    id: 'spring',
    universe: 'cleaning',
    published: '2026-12-01T09:00:00+0000',
    title: text('Un grand ménage sans y passer le week-end', 'A deep clean that leaves you the weekend'),
    preview: [
      paragraph('Nos conseils pièce par pièce.', 'Our advice, room by room.'),
      paragraph('Deux minutes de lecture', 'A two-minute read'),
    ],
    button: text('Lire', 'Read'),
    body: [
      paragraph(
        'Commencez par le haut, le sol vient en dernier :',
        'Start at the top, the floor comes last:',
      ),
      step('étagères et luminaires', 'shelves and lights'),
      step('tables et plans de travail', 'tables and worktops'),
      step('sols', 'floors'),
      heading('Une pièce par jour', 'One room a day'),
      paragraph(
        'Un pro peut prendre le relais pour la cuisine et la salle de bains.',
        'A pro can take over for the kitchen and the bathroom.',
      ),
    ],
  },
  {
    id: 'self_care',
    universe: 'massage',
    published: '2026-11-12T09:00:00+0000',
    title: text('Une heure rien que pour vous', 'An hour just for you'),
    preview: [
      paragraph('Un massage dans votre salon, dès ce soir.', 'A massage in your living room, tonight.'),
    ],
    button: text('Réserver', 'Book'),
  },
  {
    id: 'back_to_school',
    universe: 'haircut',
    published: '2026-09-02T09:00:00+0000',
    title: text('Toute la famille chez le coiffeur, sans sortir', 'A haircut for the whole family, at home'),
    preview: [
      paragraph('Un seul rendez-vous :', 'One appointment:'),
      item('pour les petits et les grands', 'for young and old'),
    ],
    button: text('Lire', 'Read'),
    body: [
      paragraph(
        'Ajoutez une personne par coupe : votre coiffeur prévoit le temps qu’il faut.',
        'Add one person for each cut: your hairdresser plans the time it takes.',
      ),
    ],
  },
];

export const pictureOfArticle = (id: string) => sandboxUrl(`/pictures/articles/${id}.png`);
