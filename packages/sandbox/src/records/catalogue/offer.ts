import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Prestation, Question, Universe } from '@tolvik/common/catalogue/types';
import { type Multilingual, type Text, text } from '../../http/text.ts';

/** How the marketplace writes its catalogue down. `toUniverse` makes of it what the app reads. */
export type UniverseOffer = {
  reference: UniverseReference;
  /** First and last hour of the day. */
  hours: [opening: number, closing: number];
  /** Between the request and the first possible appointment. */
  noticeHours: number;
  minimumPrice?: number;
  /** What is added for this universe alone. */
  own?: Multilingual<Partial<Universe>>;
  questions: Multilingual<Question>[];
  categories: CategoryOffer[];
  /** The funnel's own view of the categories, where it differs. */
  funnelCategories?: CategoryOffer[];
};

export type CategoryOffer = {
  reference: string;
  title: Text;
  funnelTitle?: Text;
  disabled?: boolean;
  subcategories: SubcategoryOffer[];
};

export type SubcategoryOffer = {
  reference: string;
  title: Text;
  /** Name of the picture that its header and its services show. */
  picture: string;
  /** What the pro brings and does, for every service that says nothing of its own. */
  included: Text;
  services: Service[];
};

/** A bookable service. `price` is in cents, in zone 1 of France. */
export type Service = {
  reference: string;
  title: Text;
  minutes: number;
  price: number;
  memberPrice?: number;
  picture?: string;
  included?: Text;
  warning?: Text;
  questions?: Multilingual<Question>[];
  /** Its rank among the favourites of the home screen. */
  spotlight?: number;
} & Multilingual<
  Pick<Prestation, 'subtitle' | 'popular' | 'bonus' | 'complex' | 'disabled' | 'kinds'> & {
    pro_prices?: number;
  }
>;

export const service = (
  reference: string,
  fr: string,
  en: string,
  minutes: number,
  price: number,
  more: Omit<Service, 'reference' | 'title' | 'minutes' | 'price'> = {},
): Service => ({ reference, title: text(fr, en), minutes, price, ...more });

export const question = (title: Text, content: Text): Multilingual<Question> => ({ title, content });
