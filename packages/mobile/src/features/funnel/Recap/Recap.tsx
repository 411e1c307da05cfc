import { getMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { LastStep } from '../shared/LastStep';
import { RecapCreation } from './creation/RecapCreation';
import { RecapModification } from './modification/RecapModification';

function RecapOfBasket() {
  const mode = useAppSelector(getMode);
  if (mode === 'creation') return <RecapCreation />;
  return mode === 'modification' ? <RecapModification /> : null;
}

/** A last look at what is about to be booked, or changed. */
export const Recap = () => (
  <LastStep>
    <RecapOfBasket />
  </LastStep>
);
