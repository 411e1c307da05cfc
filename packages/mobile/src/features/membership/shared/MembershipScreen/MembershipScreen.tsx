import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaning, isWellness } from '@tolvik/common/catalogue/universes';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import {
  getBasketContent,
  getBasketDuration,
  getBasketMode,
  getCleaningPrestation,
} from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { useMembershipProps } from '@/features/basket/shared/Basket/useBasketProps';
import { BORDER_RADIUS_BOTTOM_SHEET } from '@/features/basket/shared/BottomSheetBasket/sheetDimensions';
import { MembershipCard as CleaningMembershipCard } from '@/features/basket/shared/MembershipCard/cleaning/MembershipCard';
import { MembershipCard as WellnessMembershipCard } from '@/features/basket/shared/MembershipCard/wellness/MembershipCard';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { boxShadow } from '@/ui/tokens/shadows';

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
function MembershipUniverseCard({ universe }: { universe: Universe }) {
  const { shouldShowMembershipCard, hasMembership, ...membership } = useMembershipProps(universe.reference, {
    isDisplayedAsPreview: true,
  });
  const prices = useBasketPrices();
  const user = useAppSelector(getCurrentUser);
  const mode = useAppSelector(getBasketMode);
  const basketContent = useAppSelector(getBasketContent);
  const duration = useAppSelector(getBasketDuration);
  const cleaningPrestation = useAppSelector(getCleaningPrestation);

  if (!shouldShowMembershipCard) return null;
  const card = { ...membership, user, mode, isMembershipRequested: hasMembership, style: styles.docked };
  if (isWellness(universe) && prices.kind === 'wellness')
    return (
      <WellnessMembershipCard {...card} universe={universe} basketContent={basketContent} prices={prices} />
    );
  // No cleaning is selected before the list of cleanings has loaded, so there is no saving to show.
  if (isCleaning(universe) && prices.kind === 'cleaning' && cleaningPrestation)
    return (
      <CleaningMembershipCard
        {...card}
        cleaningPrestation={cleaningPrestation}
        duration={duration}
        prices={prices}
      />
    );
  return null;
}

type MembershipScreenProps = Omit<ComponentProps<typeof ScreenLayout>, 'ref'>;

/** Layout of the steps in which services are selected, with the card of the club above the basket. */
export function MembershipScreen(props: MembershipScreenProps) {
  const universe = useAppSelector(getCurrentUniverse);
  return (
    <>
      <ScreenLayout {...props} />
      {universe ? <MembershipUniverseCard universe={universe} /> : null}
    </>
  );
}
