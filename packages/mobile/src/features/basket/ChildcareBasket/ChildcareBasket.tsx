import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { memo } from 'react';
import type { ChildcareBasketProps } from './childcareBasketProps';
import { RecurringBasket } from './RecurringBasket';
import { SpotBasket } from './SpotBasket';

/** Regular childcare has a monthly price, occasional childcare a price per appointment. */
export const ChildcareBasket = memo(function ChildcareBasket(props: ChildcareBasketProps) {
  return props.prestation === RECURRING_CHILDCARE ? (
    <RecurringBasket {...props} />
  ) : (
    <SpotBasket {...props} />
  );
});
