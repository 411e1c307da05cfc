import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { memo } from 'react';
import type { ChildcareBasketProps } from './childcareBasketProps';
import { RecurringBasket } from './RecurringBasket';
import { SpotBasket } from './SpotBasket';

/** Regular care is told by the month, any other by the appointment. */
export const ChildcareBasket = memo(function ChildcareBasket(props: ChildcareBasketProps) {
  return props.prestation === RECURRING_CHILDCARE ? (
    <RecurringBasket {...props} />
  ) : (
    <SpotBasket {...props} />
  );
});
