import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { FreezeAfterSubmit } from '../shared/FreezeAfterSubmit';
import { RecapCreation } from './creation/RecapCreation';
import { RecapModification } from './modification/RecapModification';

function RecapByMode() {
  const mode = useAppSelector(getBasketMode);
  if (mode === 'creation') return <RecapCreation />;
  return mode === 'modification' ? <RecapModification /> : null;
}

/** The summary of a new booking or of a modification, before it is sent. */
export const Recap = () => (
  <FreezeAfterSubmit>
    <RecapByMode />
  </FreezeAfterSubmit>
);
