/*
 * Shows the basket with editable address details and parking choice, kept both in the shared notes
 * ref and in local state.
 */
import { memo, type RefObject, useCallback, useState } from 'react';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import type { Notes } from './useNotes';

/** The basket with editable address details. */
export const EditableRecapBasket = memo(function EditableRecapBasket({ notes }: { notes: RefObject<Notes> }) {
  const [{ addressDetails, hasFreeParking }, setNotes] = useState(notes.current);
  const change = useCallback(
    (changed: Partial<Notes>) => {
      // The ref is updated first and then copied, because React skips the render if `setNotes`
      // receives the object it already holds.
      Object.assign(notes.current, changed);
      setNotes({ ...notes.current });
    },
    [notes],
  );
  return (
    <Basket
      addressDetails={addressDetails}
      setAddressDetails={useCallback((details: string) => change({ addressDetails: details }), [change])}
      hasFreeParking={hasFreeParking}
      toggleHasFreeParking={useCallback(
        () => change({ hasFreeParking: !notes.current.hasFreeParking }),
        [change, notes],
      )}
    />
  );
});
