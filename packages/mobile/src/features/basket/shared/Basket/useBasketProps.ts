/*
 * Reads the store values that the baskets have in common. Childcare uses the common props only,
 * while cleaning and wellness add the membership props, which also carry a setter that writes back
 * to the store. Both hooks return a new object on each call, so callers spread the fields instead
 * of relying on the object's identity.
 */
import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';
import { actions } from '@/data/store/actions';
import { addressSelector, isSpotCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackRoute } from '@/navigation/hooks';
import { useMembershipPaywall } from '@/navigation/useMembershipPaywall';
import {
  useCanSubscribeToMembership,
  useShouldShowMembershipCard,
} from '../MembershipCard/membershipCardRules';

/** Store values that the baskets of all universes show. */
export const useCommonBasketProps = () => {
  const address = useAppSelector(addressSelector);
  const user = useAppSelector(getCurrentUser);
  const choices = useAppSelector(
    ({ basket: { appointment, mode, proChoices, promotion } }) => ({
      appointment,
      mode,
      proChoices,
      promotion,
    }),
    shallowEqual,
  );
  return { address, user, ...choices };
};

/** Whether member prices apply, and the props of the membership card. */
export const useMembershipProps = (
  universeReference: string,
  { isDisplayedAsPreview = false }: { isDisplayedAsPreview?: boolean } = {},
) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getCurrentUser);
  const mode = useAppSelector(({ basket }) => basket.mode);
  const isCleaningSpot = useAppSelector(isSpotCleaningSelector);
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const { openMembershipPaywall } = useMembershipPaywall();
  // Both card rules get these same four values, so they can't decide from different data. Only the
  // second also gets `hasMembership`, under the name `hasOrWantsMembership`.
  const basket = { user, mode, universeReference, isCleaningSpot };

  // The hooks called inside this object must run on every render in the same order, so none can
  // move behind a condition. `useCallback` keeps the setter's identity stable, which
  // `WellnessBasket` needs to skip renders through `memo`.
  return {
    hasMembership,
    canSubscribeToMembership: useCanSubscribeToMembership(basket),
    shouldShowMembershipCard: useShouldShowMembershipCard({
      ...basket,
      hasOrWantsMembership: hasMembership,
      isDisplayedAsPreview,
    }),
    openMembershipPaywall,
    setIsMembershipRequested: useCallback(
      (isRequested: boolean) =>
        dispatch(actions.basket.setBasketAttributeValue('isMembershipRequested', isRequested)),
      [dispatch],
    ),
    screenName: useMainStackRoute().name,
  };
};
