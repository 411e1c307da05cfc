import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { useGetCleaningPrestationOptionsQuery } from '@/data/queries/cleaningPrestations';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';
import { isOptionSelected } from './optionsInBasket';

const NO_OPTIONS: PrestationOption[] = [];

/** The available options of the cleaning, and the chosen ones. */
export const useCleaningOptions = () => {
  const dispatch = useAppDispatch();
  const {
    mode,
    zone,
    cleaningPrestation,
    cleaningPrestationOptions: chosen = NO_OPTIONS,
  } = useAppSelector(({ basket }) => basket);
  const { cleaningPrestationOptions: offered, cleaningPrestationOptionsError: error } =
    useGetCleaningPrestationOptionsQuery({
      universeReference: UNIVERSES.CLEANING,
      zone,
      prestationReference: cleaningPrestation?.reference,
    });

  // Options chosen for another cleaning may not be available for this one. Existing bookings keep theirs.
  const hasUnavailable = mode === 'creation' && chosen.some((option) => !isOptionSelected(option, offered));
  const isScreenVisible = useIsScreenVisible();
  const shouldRemove = hasUnavailable && isScreenVisible && offered !== undefined;
  useEffect(() => {
    if (!shouldRemove) return;
    const remaining = chosen.filter((option) => isOptionSelected(option, offered));
    dispatch(setBasketAttributeValue('cleaningPrestationOptions', remaining));
  }, [shouldRemove, chosen, offered, dispatch]);

  return {
    offered,
    error,
    chosen,
    /** The available options are still loading, and the chosen ones may not be among them. */
    isCheckingOptions: hasUnavailable && !error,
  };
};
