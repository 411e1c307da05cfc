/*
 * Holds the customer's notes for the pro between the store and the fields of the recap. `useNotes`
 * copies them from the basket into a ref, `Comments` and `EditableRecapBasket` change that ref,
 * and `save` writes it back to the basket. Until `save` runs, the store does not know about the
 * edits.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { memo, type RefObject, useCallback, useRef, useState } from 'react';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { useIsSendingBooking } from '@/features/basket/shared/payment/useSendBooking';
import { Textarea } from '@/ui/inputs/Input';

const t = translate('screens.recap.comments');
const { setBasketAttributeValue } = actions.basket;

type Notes = { comments: string; addressDetails: string; hasFreeParking: boolean };

/**
 * Works as a thunk because it needs the address that is in the store at the time of saving.
 */
const saveNotes =
  ({ comments, addressDetails, hasFreeParking }: Notes): Thunk<void, RootState> =>
  (dispatch, getState) => {
    // The other address fields are kept, and only the details are replaced, without outer spaces:
    // ' 2nd floor ' is stored as '2nd floor'.
    const address = { ...getState().basket.address, address_details: addressDetails.trim() };
    dispatch(setBasketAttributeValue('address', address));
    dispatch(setBasketAttributeValue('comments', comments));
    dispatch(setBasketAttributeValue('freeParking', hasFreeParking));
  };

/**
 * The customer's notes for the pro. Kept in a ref, so that typing re-renders only the text
 * field. Saved to the store when the customer books.
 */
export const useNotes = () => {
  const dispatch = useAppDispatch();
  const { address, comments, freeParking } = useAppSelector(({ basket }) => basket);
  // The ref takes these values on the first render only, so later changes in the store do not
  // overwrite what the customer types. Missing details become an empty text, and a parking choice
  // other than true counts as false.
  const notes = useRef<Notes>({
    comments,
    addressDetails: address.address_details ?? '',
    hasFreeParking: freeParking === true,
  });
  // `notes.current` is read when `save` is called, so it includes the last keystroke.
  return { notes, save: () => dispatch(saveNotes(notes.current)) };
};

type CommentsProps = { universe: UniverseReference; notes: RefObject<Notes> };

export const Comments = ({ universe, notes }: CommentsProps) => (
  <Textarea
    name="comments"
    placeholder={t(`.placeholder.${universe}`)}
    message={t('inputs.placeholders.no_medical_information')}
    defaultValue={notes.current.comments}
    onChangeText={(comments) => {
      // No render follows from this, so the rest of the recap stays still while the customer
      // types.
      notes.current.comments = comments;
    }}
    editable={!useIsSendingBooking()}
    hasMargin={false}
  />
);

/** The basket with editable address details. */
export const EditableRecapBasket = memo(function EditableRecapBasket({ notes }: { notes: RefObject<Notes> }) {
  // The state mirrors the ref because `Basket` needs new props to show a change, which a ref alone
  // would not trigger.
  const [{ addressDetails, hasFreeParking }, setNotes] = useState(notes.current);
  const change = useCallback(
    (changed: Partial<Notes>) => {
      // Merges only the changed fields, so an edit of the address details keeps comments typed
      // meanwhile. The copy on the next line gives React a new object to render.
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
