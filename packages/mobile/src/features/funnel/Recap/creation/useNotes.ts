import { useRef } from 'react';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';

export type Notes = { comments: string; addressDetails: string; hasFreeParking: boolean };

const { setBasketAttributeValue } = actions.basket;

const saveNotes =
  ({ comments, addressDetails, hasFreeParking }: Notes): Thunk<void, RootState> =>
  (dispatch, getState) => {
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
  const notes = useRef<Notes>({
    comments,
    addressDetails: address.address_details ?? '',
    hasFreeParking: freeParking === true,
  });
  return { notes, save: () => dispatch(saveNotes(notes.current)) };
};
