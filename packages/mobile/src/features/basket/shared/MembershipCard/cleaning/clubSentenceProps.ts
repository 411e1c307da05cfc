import type { BasketMode } from '@tolvik/common/basket/basketModes';

/** What the sentences about the club speak of. */
export type ClubSentenceProps = {
  /** In lower case: it stands within a sentence. */
  prestation: string;
  isRecurring: boolean;
  saving: string;
  pricePerMonth: string;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};
