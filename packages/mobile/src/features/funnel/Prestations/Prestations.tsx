/*
 * Connects the basket entry of one person to the list of services they can choose from. The
 * categoryIndex of the route selects the entry, and with it the category, the prices and the
 * chosen services. The same index goes to useAddOrRemovePrestation, whose function changes the
 * selection and whose dialogs are opened from the list and rendered by PrestationModals. The next
 * button moves on to the following person, or checks the minimum price after the last one.
 */
import type { BasketCategory, Universe } from '@tolvik/common/catalogue/types';
import { isMassage } from '@tolvik/common/catalogue/universes';
import { useWindowDimensions } from 'react-native';
import { getBasketContent } from '@/data/store/slices/basket/selectors/fields';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getPrestationPricesForBasketCategories } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { MembershipScreen } from '@/features/membership/shared/MembershipScreen/MembershipScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { MinimumPriceModal, useMinPriceModal } from '../shared/minimumPrice/MinimumPriceModal';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { PrestationModals } from './dialogs/PrestationModals';
import { getPrestationsScreenTitle } from './getPrestationsScreenTitle';
import { PrestationsList } from './PrestationsList';
import { useAddOrRemovePrestation } from './useAddOrRemovePrestation';
import { useLeavePrestations } from './useLeavePrestations';

/**
 * The category that the person chooses from. For massages, it comes from `new_categories`:
 * there, a massage with several durations is one service instead of several.
 */
const getCategory = (universe: Universe, entry: BasketCategory) => {
  // Other universes, and massages without `new_categories`, fall back to `categories`. An empty
  // `new_categories` does not fall back: no category is found then, and the screen stays empty.
  const categories = (isMassage(universe) && universe.new_categories) || universe.categories;
  return categories.find(({ reference }) => reference === entry.reference);
};

/** Lets the customer choose the services of one person. Each person has a screen of their own. */
export function Prestations() {
  const navigation = useMainStackNavigation();
  // The first screen can be opened without params and then shows entry 0.
  const index = useMainStackRoute<'Prestations'>().params?.categoryIndex ?? 0;
  const universe = useAppSelector(getCurrentUniverse);
  const isMember = useAppSelector(hasOrWantsMembership);
  // The selector returns the prices of all basket categories in basket order, so the index must be
  // the same as for basketContent.
  const prices = useAppSelector((state) =>
    getPrestationPricesForBasketCategories(state, getCurrentConfig(state)),
  )[index];
  const basketContent = useAppSelector(getBasketContent);
  const leave = useLeavePrestations();
  // Gets leave as well, so that the customer can also move on from the modal.
  const minPrice = useMinPriceModal(leave);
  const { fontScale } = useWindowDimensions();
  const { addOrRemovePrestation, dialogs } = useAddOrRemovePrestation(index);

  const entry = basketContent[index];
  const category = universe && entry && getCategory(universe, entry);
  // Covers a universe that isn't there yet, an index outside the basket, and a missing category or
  // price list. It has to stay below the hooks, which React needs to run in the same order on
  // every render.
  if (!category || !prices) return null;

  const title = getPrestationsScreenTitle({
    basketContent,
    currentCategoryIndex: index,
    universeCategory: category,
  });
  // An enlarged title would leave too little room for the services: it scrolls with them.
  const isTitleScrolled = fontScale > 1.2;

  const next = () => {
    // Uses push because navigate could reuse the open screen of the same name instead of adding
    // one. With two entries, index 0 pushes index 1; there, 1 + 1 < 2 is false and the minimum
    // price is checked.
    if (index + 1 < basketContent.length) navigation.push('Prestations', { categoryIndex: index + 1 });
    else if (minPrice.hasBasketReachedMinimumPrice) leave();
    else minPrice.openMinPriceModal();
  };

  // The title is passed either to MembershipScreen, where it stays in place, or to the list as a
  // header, but never to both. Next stays disabled until this person has at least one service.
  return (
    <PotentialStepWrapper onNext={next} nextDisabled={entry.prestations.length === 0} withScroll={false}>
      <PrestationModals
        dialogs={dialogs}
        addOrRemovePrestation={addOrRemovePrestation}
        selected={entry.prestations}
        prices={prices}
        hasOrWantsMembership={isMember}
      />
      <MinimumPriceModal {...minPrice} />
      <MembershipScreen title={isTitleScrolled ? undefined : title} hasMargin={false} isScrollable={false}>
        <PrestationsList
          header={isTitleScrolled ? <DescriptionHeader title={title} /> : undefined}
          category={category}
          selected={entry.prestations}
          prices={prices}
          hasOrWantsMembership={isMember}
          addOrRemovePrestation={addOrRemovePrestation}
          openDurationModal={dialogs.duration.open}
        />
      </MembershipScreen>
    </PotentialStepWrapper>
  );
}
