import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useGetCleaningPrestationOptionsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';
import { updateOptions } from './optionsInBasket';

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

  // Options chosen earlier, or for another cleaning, may have another price now, or be unavailable.
  // Remove options only while the customer can see it. Existing bookings keep theirs.
  const isNew = mode === 'creation';
  const isScreenVisible = useIsScreenVisible();
  useEffect(() => {
    if (!isNew || !offered) return;
    const current = updateOptions(chosen, offered, isScreenVisible);
    if (!shallowEqual(current, chosen))
      dispatch(actions.basket.setBasketAttributeValue('cleaningPrestationOptions', current));
  }, [isNew, isScreenVisible, chosen, offered, dispatch]);

  return {
    offered,
    error,
    chosen,
    isLoading: !offered && !error,
  };
};
