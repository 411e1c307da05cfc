import type { BasketMode } from '@tolvik/common/basket/basketModes';

/** Values that the texts about the club contain. */
export type ClubSentenceProps = {
  /** The title in lower case, for use within a sentence. */
  prestation: string;
  isRecurring: boolean;
  saving: string;
  pricePerMonth: string;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};
