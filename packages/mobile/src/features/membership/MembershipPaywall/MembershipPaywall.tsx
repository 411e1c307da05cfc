import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getBasketPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { CleaningMembershipPaywall } from './CleaningMembershipPaywall';
import { usePaywallActions } from './usePaywallActions';
import { WellnessMembershipPaywall } from './WellnessMembershipPaywall';

/** Offers the club to whoever is putting a booking together. */
export function MembershipPaywall() {
  const universeReference = useAppSelector(getUniverseRef);
  const prices = useAppSelector((state) => getBasketPrices(state, getCurrentConfig(state)));
  const actions = usePaywallActions();

  if (isWellnessReference(universeReference) && prices.kind === 'wellness')
    return (
      <WellnessMembershipPaywall universeReference={universeReference} prices={prices} actions={actions} />
    );
  if (isCleaningReference(universeReference) && prices.kind === 'cleaning')
    return <CleaningMembershipPaywall prices={prices} actions={actions} />;
  return null;
}
