/*
 * Feeds `WellnessBasket` from the store through a deferred value. The first render after a store
 * change still passes the previous values, so the memoised `WellnessBasket` can skip it if the
 * screen's props are unchanged too. The new values follow in a render that React can interrupt.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { useDeferredValue } from 'react';
import { getBasketContent } from '@/data/store/slices/basket/selectors/fields';
import { getPrestationDuration } from '@/data/store/slices/basket/selectors/prestations';
import { useAppSelector } from '@/data/store/store';
import { useGetWellnessPropsForModification } from '../../WellnessBasket/useGetWellnessPropsForModification';
import { WellnessBasket } from '../../WellnessBasket/WellnessBasket';
import type { BasketScreenProps } from './basketScreenProps';
import { useCommonBasketProps, useMembershipProps } from './useBasketProps';

type Props = BasketScreenProps & { universe: Universe; prices: WellnessPrices };

export function CurrentWellnessBasket({ universe, prices, ...basketScreenProps }: Props) {
  const basketContentDuration = useAppSelector(getPrestationDuration);
  const basketContent = useAppSelector(getBasketContent);
  const proGender = useAppSelector(({ basket }) => basket.proGender);
  // `prices` holds the current prices only, while `basketContentWithPrices` from the hook may also
  // cover the services of the booking being changed. Deferring them in one object keeps them in
  // step.
  const basket = useDeferredValue({
    ...useCommonBasketProps(),
    ...useMembershipProps(universe.reference),
    ...useGetWellnessPropsForModification(universe, prices),
    universe,
    prices,
    basketContent,
    basketContentDuration,
    proGender,
  });
  return <WellnessBasket {...basketScreenProps} {...basket} />;
}
