import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { local, type Text, text } from '../http/text.ts';

export type Article = {
  id: string;
  universe: UniverseReference;
  published: string;
  title: Text;
  paragraph: Text;
  button: Text;
  /** What the article says; a card without it leads to a booking at once. */
  body?: Text[];
};

/** The newest one first. */
export const ARTICLES: Article[] = [
  {
    id: 'spring',
    universe: 'cleaning',
    published: '2026-12-01T09:00:00+0000',
    title: text('Un grand ménage sans y passer le week-end', 'A deep clean that leaves you the weekend'),
    paragraph: text('Nos conseils pièce par pièce.', 'Our advice, room by room.'),
    button: text('Lire', 'Read'),
    body: [
      text(
        'Commencez par le haut : étagères, luminaires, puis les surfaces. Le sol vient en dernier.',
        'Start at the top: shelves, lights, then surfaces. The floor comes last.',
      ),
      text(
        'Une pièce par jour suffit, et un pro peut prendre le relais pour la cuisine et la salle de bains.',
        'One room a day is enough, and a pro can take over for the kitchen and the bathroom.',
      ),
    ],
  },
  {
    id: 'self_care',
    universe: 'massage',
    published: '2026-11-12T09:00:00+0000',
    title: text('Une heure rien que pour vous', 'An hour just for you'),
    paragraph: text('Un massage dans votre salon, dès ce soir.', 'A massage in your living room, tonight.'),
    button: text('Réserver', 'Book'),
  },
  {
    id: 'back_to_school',
    universe: 'haircut',
    published: '2026-09-02T09:00:00+0000',
    title: text('Toute la famille chez le coiffeur, sans sortir', 'A haircut for the whole family, at home'),
    paragraph: text(
      'Un seul rendez-vous pour les petits et les grands.',
      'One appointment for young and old.',
    ),
    button: text('Lire', 'Read'),
    body: [
      text(
        'Ajoutez une personne par coupe : votre coiffeur prévoit le temps qu’il faut.',
        'Add one person for each cut: your hairdresser plans the time it takes.',
      ),
    ],
  },
];

export const pictureOfArticle = (id: string) => local(`/pictures/articles/${id}.png`);
