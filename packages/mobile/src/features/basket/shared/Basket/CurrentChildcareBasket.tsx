/*
 * Gathers the store values of a childcare basket into one deferred object. The props from the
 * screen skip the deferral, so address details show up as they are typed.
 */
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';
import { getFirstPrestation } from '@/data/store/slices/basket/selectors/prestations';
import { useAppSelector } from '@/data/store/store';
import { ChildcareBasket } from '../../ChildcareBasket/ChildcareBasket';
import type { BasketScreenProps } from './basketScreenProps';
import { useCommonBasketProps } from './useBasketProps';

export function CurrentChildcareBasket({
  prices,
  ...basketScreenProps
}: BasketScreenProps & { prices: ChildcarePrices }) {
  const prestation = useAppSelector(getFirstPrestation);
  // The selector builds a new object on each run, so without `shallowEqual` every store update
  // would re-render this component. Reading the two fields out of `childrenParams` keeps its other
  // changes from doing so.
  const choices = useAppSelector(
    ({ basket: { activities, childrenParams, duration, schedules } }) => ({
      activities,
      childrenCount: childrenParams.childrenCount,
      youngestChildAge: childrenParams.youngestChildAge,
      duration,
      schedules,
    }),
    shallowEqual,
  );
  const basket = useDeferredValue({ ...useCommonBasketProps(), ...choices, prestation, prices });
  return <ChildcareBasket {...basketScreenProps} {...basket} />;
}
