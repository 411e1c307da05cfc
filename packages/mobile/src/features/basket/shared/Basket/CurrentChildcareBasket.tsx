import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';
import { getFirstPrestation } from '@/data/store/slices/basket/selectors/prestations';
import { useAppSelector } from '@/data/store/store';
import { ChildcareBasket } from '../../ChildcareBasket/ChildcareBasket';
import type { ScreenInputs } from './screenInputs';
import { useCommonInputs } from './useBasketInputs';

export function CurrentChildcareBasket({
  prices,
  ...screenInputs
}: ScreenInputs & { prices: ChildcarePrices }) {
  const prestation = useAppSelector(getFirstPrestation);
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
  const basket = useDeferredValue({ ...useCommonInputs(), ...choices, prestation, prices });
  return <ChildcareBasket {...screenInputs} {...basket} />;
}
