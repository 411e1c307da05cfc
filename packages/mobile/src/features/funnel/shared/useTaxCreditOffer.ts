import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsEligibleForInstantTaxCreditCleaning } from '@/features/membership/shared/taxCredit/useIsEligibleForInstantTaxCredit';

/**
 * Whether the instant tax credit is offered and selected. It is selected by default for
 * customers who have an account for it.
 */
export const useTaxCreditOffer = () => {
  const dispatch = useAppDispatch();
  const basket = useAppSelector((state) => state.basket);
  const { universe, isBookingForSelf, isInstantTaxCreditSelected: isSelected } = basket;
  const hasAccount = useAppSelector(getCurrentUser)?.tolvik_care_pairing_initialized;
  const isOffered = useIsEligibleForInstantTaxCreditCleaning({ universe }) && isBookingForSelf;

  // After a booking the basket is empty: don't select the tax credit for the next booking yet.
  const isUndecided = isSelected === undefined && basket.address.zip_code !== undefined;
  // Without an account it stays undecided: the customer can still open one on our web site before they book.
  const isDefault = isOffered && isUndecided && hasAccount === true;
  useEffect(() => {
    if (isDefault) dispatch(actions.basket.setBasketAttributeValue('isInstantTaxCreditSelected', true));
  }, [isDefault, dispatch]);

  return {
    isOffered,
    isSelected: isSelected === true,
    needsAccount: isOffered && isSelected === true && !hasAccount,
  };
};
