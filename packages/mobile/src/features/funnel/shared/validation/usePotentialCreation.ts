import { useEffect, useEffectEvent, useState } from 'react';
import { NOOP } from '@/core/config/noop';
import { actions } from '@/data/store/actions';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { getAlertLines } from '@/ui/alerts/getAlertLines';

/** Validates the current basket on the marketplace. Ignores the results of validations that other screens started. */
export const usePotentialCreation = (onValidationSuccess = NOOP) => {
  const dispatch = useAppDispatch();
  const { onGoing, success, errors } = useAppSelector(({ basket }) => basket.potentialValidation);
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const config = useAppSelector(getCurrentConfig);
  const [isStarted, setIsStarted] = useState(false);

  const succeed = useEffectEvent(onValidationSuccess);
  const isValid = success && !onGoing;
  useEffect(() => {
    if (!isStarted || !isValid) return;
    setIsStarted(false);
    succeed();
  }, [isStarted, isValid]);

  const validate = () => {
    dispatch(actions.basket.validatePotential({ hasMembership, config }));
    setIsStarted(true);
  };
  return {
    startValidation: () => {
      dispatch(actions.basket.resetPotentialValidation());
      validate();
    },
    /** Also succeeds if the server does not respond, but the basket was valid before. */
    repeatValidation: () => {
      dispatch(actions.basket.resetPotentialCreation());
      validate();
    },
    isValidating: isStarted && onGoing,
    validationErrors: isStarted ? getAlertLines(errors) : [],
  };
};
