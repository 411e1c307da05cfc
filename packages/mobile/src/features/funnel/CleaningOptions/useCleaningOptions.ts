import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { useGetCleaningPrestationOptionsQuery } from '@/data/queries/cleaningPrestations';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsInSight } from '@/navigation/useIsInSight';
import { isOptionSelected } from './optionsInBasket';

const NONE: PrestationOption[] = [];

/** What can be added to the cleaning, and what of it is in the basket. */
export const useCleaningOptions = () => {
  const dispatch = useAppDispatch();
  const {
    mode,
    zone,
    cleaningPrestation,
    cleaningPrestationOptions: chosen = NONE,
  } = useAppSelector(({ basket }) => basket);
  const { cleaningPrestationOptions: offered, cleaningPrestationOptionsError: error } =
    useGetCleaningPrestationOptionsQuery({
      universeReference: UNIVERSES.CLEANING,
      zone,
      prestationReference: cleaningPrestation?.reference,
    });

  // Some may have been chosen for another cleaning. What is booked already may stay as it is.
  const hasCarriedOver = mode === 'creation' && chosen.some((option) => !isOptionSelected(option, offered));
  const isInSight = useIsInSight();
  const hasToDrop = hasCarriedOver && isInSight && offered !== undefined;
  useEffect(() => {
    if (!hasToDrop) return;
    const remaining = chosen.filter((option) => isOptionSelected(option, offered));
    dispatch(setBasketAttributeValue('cleaningPrestationOptions', remaining));
  }, [hasToDrop, chosen, offered, dispatch]);

  return {
    offered,
    error,
    chosen,
    /** Until the answer comes, nobody knows which of them can stay. */
    isUncertain: hasCarriedOver && !error,
  };
};
