import type { Universe } from '@tolvik/common/catalogue/types';
import { StyleSheet } from 'react-native';
import {
  getBasketContent,
  getBasketDuration,
  getBasketMode,
  getCleaningPrestation,
} from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { useMembershipProps } from '@/features/basket/shared/Basket/useBasketProps';
import { BORDER_RADIUS_BOTTOM_SHEET } from '@/features/basket/shared/BottomSheetBasket/sheetDimensions';
import { boxShadow } from '@/ui/tokens/shadows';
import { MembershipUniverseCard } from './MembershipUniverseCard';

const styles = StyleSheet.create({
  // The bottom of the card is hidden behind the rounded corners of the basket.
  docked: {
    ...boxShadow.normal,
    borderTopLeftRadius: BORDER_RADIUS_BOTTOM_SHEET,
    borderTopRightRadius: BORDER_RADIUS_BOTTOM_SHEET,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    paddingBottom: BORDER_RADIUS_BOTTOM_SHEET + 20,
    marginBottom: -BORDER_RADIUS_BOTTOM_SHEET,
  },
});

/** Shows how much the club saves on the selected services. */
export function DockedMembershipCard({ universe }: { universe: Universe }) {
  const { shouldShowMembershipCard, hasMembership, ...card } = useMembershipProps(universe.reference, {
    isDisplayedAsPreview: true,
  });
  const basketProps = {
    prices: useBasketPrices(),
    user: useAppSelector(getCurrentUser),
    mode: useAppSelector(getBasketMode),
    basketContent: useAppSelector(getBasketContent),
    duration: useAppSelector(getBasketDuration),
    cleaningPrestation: useAppSelector(getCleaningPrestation),
  };
  if (!shouldShowMembershipCard) return null;
  return (
    <MembershipUniverseCard
      {...card}
      {...basketProps}
      universe={universe}
      isMembershipRequested={hasMembership}
      style={styles.docked}
    />
  );
}
