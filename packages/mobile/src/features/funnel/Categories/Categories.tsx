/*
 * Connects the list of categories of the current universe with the basket and with three notices.
 * Each notice has its own modal object, whose open function is handed to the hook that may need
 * it. Adding and removing persons goes through useChoosePersons, and the next button through
 * useGoToPrestations. The counts aren't kept here: they return from the store through
 * basketContent.
 */
import { enabledValues } from '@tolvik/common/catalogue/enabledPrestations';
import { translateUnchecked } from '@tolvik/common/texts/translate';
import { getBasketContent } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useModalObject } from '@/ui/modals/useModalObject';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { CategoriesList } from './CategoriesList';
import {
  SeveralMassagesModal,
  SportsCoachingNotAvailableModal,
  SportsCoachingVisioAtHomeModal,
} from './CategoryNotices';
import { useChoosePersons } from './useChoosePersons';
import { useGoToPrestations } from './useGoToPrestations';

/** Lets the customer choose the number of persons for each kind of service. */
export function Categories() {
  const basketContent = useAppSelector(getBasketContent);
  const universe = useAppSelector(getCurrentUniverse);
  const severalMassages = useModalObject();
  const coachNotAvailable = useModalObject();
  const visioAndAtHome = useModalObject();
  // Gets only the function that opens the notice, so the hook decides when it is needed and this
  // component renders it.
  const { onAdd, onRemove } = useChoosePersons(severalMassages.open);
  const next = useGoToPrestations({
    showCoachNotAvailable: coachNotAvailable.open,
    showVisioAndAtHome: visioAndAtHome.open,
  });

  // Placed after the hooks, which must run on each render. The title and the list below both need
  // a universe.
  if (!universe) return null;
  return (
    <PotentialStepWrapper onNext={next} nextDisabled={basketContent.length === 0} withScroll={false}>
      <SportsCoachingNotAvailableModal {...coachNotAvailable} />
      <SportsCoachingVisioAtHomeModal {...visioAndAtHome} />
      <SeveralMassagesModal {...severalMassages} />
      <ScreenLayout title={translateUnchecked('screens.categories.titles', universe.reference)}>
        <CategoriesList
          basketContent={basketContent}
          categories={enabledValues(universe.categories)}
          onAdd={onAdd}
          onRemove={onRemove}
        />
      </ScreenLayout>
    </PotentialStepWrapper>
  );
}
