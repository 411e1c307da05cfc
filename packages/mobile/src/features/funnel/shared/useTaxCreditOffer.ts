import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsEligibleForInstantTaxCreditCleaning } from '@/features/membership/shared/taxCredit/useIsEligibleForInstantTaxCredit';

/**
 * Whether the instant tax credit is offered and selected. Until the customer decides, it is selected for those who have
 * an account for it.
 */
export const useTaxCreditOffer = () => {
  const dispatch = useAppDispatch();
  const { universe, isBookingForSelf, isInstantTaxCreditSelected } = useAppSelector(({ basket }) => basket);
  const hasAccount = useAppSelector(getCurrentUser)?.tolvik_care_pairing_initialized;
  const isOffered = useIsEligibleForInstantTaxCreditCleaning({ universe }) && isBookingForSelf;

  const isUndecided = isOffered && isInstantTaxCreditSelected === undefined;
  useEffect(() => {
    if (isUndecided && hasAccount !== undefined)
      dispatch(actions.basket.setBasketAttributeValue('isInstantTaxCreditSelected', hasAccount));
  }, [isUndecided, hasAccount, dispatch]);

  const isSelected = isInstantTaxCreditSelected === true;
  return { isOffered, isSelected, needsAccount: isOffered && isSelected && !hasAccount };
};
