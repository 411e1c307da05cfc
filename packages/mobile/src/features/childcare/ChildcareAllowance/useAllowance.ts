import type { ChildcareAllowanceParams } from '@tolvik/common/basket/basketState';
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import { eligibleForAllowance } from '@tolvik/common/childcare/allowance';
import { useEffect, useEffectEvent, useState } from 'react';
import { actions } from '@/data/store/actions';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useBook } from '@/features/funnel/shared/validation/useBook';
import { trackChildcareAllowanceScreen } from '@/integrations/tracking/events/childcare';
import { SCREENS } from '@/navigation/screens';
import { useToast } from '@/ui/toasts/useToast';
import { openSummary } from './openSummary';
import { useChildcareCreatePotential } from './useChildcareCreatePotential';

/** State of the allowance step: the family's eligibility, the answers about the household, and the request. */
export const useAllowance = () => {
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const user = useAppSelector(getCurrentUser);
  const universe = useAppSelector(getCurrentUniverse);
  const schedules = useAppSelector(({ basket }) => basket.schedules);
  const childrenParams = useAppSelector(({ basket }) => basket.childrenParams);
  const [household, setHousehold] = useState(useAppSelector(({ basket }) => basket.childcareAllowanceParams));
  const isEligible = eligibleForAllowance(universe, schedules, childrenParams.youngestChildAge);

  const { startCreation, isScreenLoading, errors } = useChildcareCreatePotential({
    onCreationSuccess: (potential) => dispatch(openSummary(potential, addToast)),
  });
  // There is nothing to pay yet, but `useBook` also warns about duplicate requests.
  const { book, isValidating, validationErrors, sameSessionModal } = useBook({
    pay: startCreation,
    currentScreen: SCREENS.CHILDCARE_ALLOWANCE,
  });

  const trackScreen = useEffectEvent(() =>
    trackChildcareAllowanceScreen({ user, mode: 'creation', isEligible }),
  );
  useEffect(() => {
    trackScreen();
  }, []);

  const sendWith = (answers: ChildcareAllowanceParams) => {
    // Regular childcare is always for the customer. Set before `book`, which may validate the basket first.
    dispatch(actions.basket.setBasketAttributeValue('customer', getCustomerFromUser(user ?? {})));
    dispatch(actions.basket.setBasketAttributeValue('childcareAllowanceParams', answers));
    book();
  };
  return {
    universe,
    childrenParams,
    household,
    onAnswer: (answers: ChildcareAllowanceParams) => setHousehold({ ...household, ...answers }),
    isEligible,
    isScreenLoading: isScreenLoading || isValidating,
    errors: [...errors, ...validationErrors],
    sameSessionModal,
    send: () => sendWith(household),
    skip: () => sendWith({}),
  };
};
