import type { Universe } from '@tolvik/common/catalogue/types';
import { getRecurrentFrequencyText } from '../shared/cleaning/getFrequencyText';
import { type CleaningPricesProps, PricesWithPromoCode } from './PricesWithPromoCode';

type MultiplePrestationsPricesProps = CleaningPricesProps & {
  weeklyRecurrence?: number | null;
  weeklyRecurrences?: Universe['weekly_recurrences'];
};

/** For a regular cleaning. The amounts are per session. */
export const MultiplePrestationsPrices = ({
  weeklyRecurrence,
  weeklyRecurrences,
  ...props
}: MultiplePrestationsPricesProps) => (
  <PricesWithPromoCode
    {...props}
    isRecurrent
    frequencyText={getRecurrentFrequencyText(weeklyRecurrence, weeklyRecurrences)}
  />
);
