/*
 * Joins the cleaning choices, the shared and membership props and the prices into the props of
 * `CleaningBasket`. After a change, React first renders with the previous object, then again with
 * the new one at a lower priority.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/data/store/store';
import { CleaningBasket } from '../../CleaningBasket/CleaningBasket';
import type { BasketScreenProps } from './basketScreenProps';
import { useCommonBasketProps, useMembershipProps } from './useBasketProps';

type Props = BasketScreenProps & { universe: Universe; prices: CleaningPrices };

export function CurrentCleaningBasket({ universe, prices, ...basketScreenProps }: Props) {
  // `shallowEqual` compares field by field, so each value must be read from the store as it is. An
  // array or object built here would count as a change every time.
  const choices = useAppSelector(
    ({ basket }) => ({
      appointmentDate: basket.appointmentDate,
      cleaningPrestation: basket.cleaningPrestation,
      cleaningPrestationOptions: basket.cleaningPrestationOptions,
      duration: basket.duration,
      hasPets: basket.hasPets,
      weeklyRecurrence: basket.weekly_recurrence,
      shouldUpdateAllOccurrences: basket.updateAllOccurrences,
    }),
    shallowEqual,
  );
  // `weeklyRecurrences` comes from the universe, while `weeklyRecurrence` in `choices` is the
  // value in the basket.
  const basket = useDeferredValue({
    ...useCommonBasketProps(),
    ...useMembershipProps(universe.reference),
    ...choices,
    weeklyRecurrences: universe.weekly_recurrences,
    prices,
  });
  return <CleaningBasket {...basketScreenProps} {...basket} />;
}
