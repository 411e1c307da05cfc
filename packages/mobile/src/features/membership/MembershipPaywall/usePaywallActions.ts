import { actions } from '@/data/store/actions';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';
import { useIsStillFocused } from '@/navigation/hooks';
import { useMembershipPaywall } from '@/navigation/useMembershipPaywall';

export type PaywallActions = ReturnType<typeof usePaywallActions>;

/** Accepts, refuses or closes the offer. Closing it leaves the customer's choice in the basket unchanged. */
export const usePaywallActions = () => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getCurrentUser);
  const universeReference = useAppSelector(getUniverseRef);
  const { closeMembershipPaywall } = useMembershipPaywall();
  const isStillFocused = useIsStillFocused();

  const leave = (
    eventType: Parameters<typeof trackMembershipEvent>[0]['eventType'],
    isRequested?: boolean,
  ) => {
    // During the closing animation, the other buttons can still be pressed.
    if (!isStillFocused()) return;
    if (isRequested !== undefined)
      dispatch(actions.basket.setBasketAttributeValue('isMembershipRequested', isRequested));
    closeMembershipPaywall();
    trackMembershipEvent({ eventType, user, universeReference, currentScreen: 'MembershipPaywall' });
  };

  return {
    requestPaidMembership: () => leave('SubscribePaywallButtonClick', true),
    refusePaidMembership: () => leave('SkipPaywallButtonClick', false),
    closePaywall: () => leave('ClosePaywallButtonClick'),
  };
};
