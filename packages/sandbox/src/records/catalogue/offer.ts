import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Prestation, Question, Universe } from '@tolvik/common/catalogue/types';
import { type Multilingual, type Text, text } from '../../http/text.ts';

/** A universe as the marketplace stores it. `toUniverse` converts it to the format of the API. */
export type UniverseOffer = {
  reference: UniverseReference;
  /** First and last hour of the day. */
  hours: [opening: number, closing: number];
  /** The shortest time between the request and the appointment. */
  noticeHours: number;
  minimumPrice?: number;
  /** Fields that only this universe has. */
  extraFields?: Multilingual<Partial<Universe>>;
  questions: Multilingual<Question>[];
  categories: CategoryOffer[];
  /** The categories in the booking funnel, if they differ. */
  funnelCategories?: CategoryOffer[];
};

export type CategoryOffer = {
  reference: string;
  title: Text;
  funnelTitle?: Text;
  subcategories: SubcategoryOffer[];
};

export type SubcategoryOffer = {
  reference: string;
  title: Text;
  /** File name of the picture for the header and the services. */
  picture: string;
  /** What the pro brings and does. A service can override it. */
  included: Text;
  services: Service[];
};

/** A bookable service. `price` is in cents, for zone 1 in France. */
export type Service = {
  reference: string;
  title: Text;
  minutes: number;
  price: number;
  memberPrice?: number;
  picture?: string;
  included?: Text;
  warning?: Text;
  /** The position among the popular services on the home screen. */
  spotlight?: number;
} & Multilingual<
  Pick<Prestation, 'subtitle' | 'popular' | 'bonus' | 'complex' | 'kinds'> & {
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
