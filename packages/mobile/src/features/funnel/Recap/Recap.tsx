import { getMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { FreezeAfterSubmit } from '../shared/FreezeAfterSubmit';
import { RecapCreation } from './creation/RecapCreation';
import { RecapModification } from './modification/RecapModification';

function RecapByMode() {
  const mode = useAppSelector(getMode);
  if (mode === 'creation') return <RecapCreation />;
  if (mode === 'modification') return <RecapModification />;
  // The customer has begun to modify another booking during the payment of a new one, and has come back.
  return <ScreenLoader />;
}

/** The summary of a new booking or of a modification, before it is sent. */
export const Recap = () => (
  <FreezeAfterSubmit>
    <RecapByMode />
  </FreezeAfterSubmit>
);
