import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { CleaningMembershipPaywall } from './CleaningMembershipPaywall';
import { usePaywallActions } from './usePaywallActions';
import { WellnessMembershipPaywall } from './WellnessMembershipPaywall';

/** Offers the club during a booking. */
export function MembershipPaywall() {
  const universeReference = useAppSelector(getUniverseRef);
  const prices = useBasketPrices();
  const actions = usePaywallActions();

  if (isWellnessReference(universeReference) && prices.kind === 'wellness')
    return (
      <WellnessMembershipPaywall universeReference={universeReference} prices={prices} actions={actions} />
    );
  if (isCleaningReference(universeReference) && prices.kind === 'cleaning')
    return <CleaningMembershipPaywall prices={prices} actions={actions} />;
  return null;
}
