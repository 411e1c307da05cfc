import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { isPayingNow } from '@/features/basket/shared/payment/usePaymentMutation';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';
import { SCREENS } from '@/navigation/screens';
import { useIsStillInFront } from '@/navigation/useIsStillInFront';
import { useMembershipPaywall } from '@/navigation/useMembershipPaywall';

export type PaywallActions = ReturnType<typeof usePaywallActions>;

/** The three ways out of the offer. The basket remembers an answer; to close is none. */
export const usePaywallActions = () => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getCurrentUser);
  const universeReference = useAppSelector(getUniverseRef);
  const { closeMembershipPaywall } = useMembershipPaywall();
  const isStillInFront = useIsStillInFront();

  const leave = (
    eventType: Parameters<typeof trackMembershipEvent>[0]['eventType'],
    isRequested?: boolean,
  ) => {
    // While the sheet slides away, its other buttons can still be pressed.
    if (!isStillInFront()) return;
    // A payment that has begun keeps its price.
    if (isRequested !== undefined && !isPayingNow())
      dispatch(setBasketAttributeValue('isMembershipRequested', isRequested));
    closeMembershipPaywall();
    trackMembershipEvent({ eventType, user, universeReference, currentScreen: SCREENS.MEMBERSHIP_PAYWALL });
  };

  return {
    requestPaidMembership: () => leave('SubscribePaywallButtonClick', true),
    refusePaidMembership: () => leave('SkipPaywallButtonClick', false),
    closePaywall: () => leave('ClosePaywallButtonClick'),
  };
};
