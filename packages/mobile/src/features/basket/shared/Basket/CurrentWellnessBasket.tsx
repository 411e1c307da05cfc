import type { Universe } from '@tolvik/common/catalogue/types';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';
import { getPreviousBooking } from '@/data/store/slices/basket/selectors/bookings';
import { getPrestationDuration } from '@/data/store/slices/basket/selectors/prestations';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { useGetWellnessPropsForModification } from '../../WellnessBasket/useGetWellnessPropsForModification';
import { WellnessBasket } from '../../WellnessBasket/WellnessBasket';
import type { BasketScreenProps } from './basketScreenProps';
import { useCommonBasketProps, useMembershipProps } from './useBasketProps';

type Props = BasketScreenProps & { universe: Universe; prices: WellnessPrices };

export function CurrentWellnessBasket({ universe, prices, ...basketScreenProps }: Props) {
  const config = useAppSelector(getCurrentConfig);
  const previousBooking = useAppSelector(getPreviousBooking);
  const basketContentDuration = useAppSelector(getPrestationDuration);
  const { mode, zone, basketContent, proGender } = useAppSelector(
    ({ basket }) => ({
      mode: basket.mode,
      zone: basket.zone,
      basketContent: basket.basketContent,
      proGender: basket.proGender,
    }),
    shallowEqual,
  );
  const comparison = useGetWellnessPropsForModification({
    comboPrices: config?.prestations_combo_prices,
    membershipComboPrices: config?.prestations_member_combo_prices,
    currentUniverse: universe,
    mode,
    previousBooking,
    prices,
    zone,
  });
  const basket = useDeferredValue({
    ...useCommonBasketProps(),
    ...useMembershipProps(universe.reference),
    ...comparison,
    universe,
    prices,
    basketContent,
    basketContentDuration,
    proGender,
  });
  return <WellnessBasket {...basketScreenProps} {...basket} />;
}
