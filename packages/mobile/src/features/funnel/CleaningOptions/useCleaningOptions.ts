import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useGetCleaningPrestationOptionsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';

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
  const {
    cleaningPrestationOptions: offered,
    cleaningPrestationOptionsError: error,
    isLoading,
  } = useGetCleaningPrestationOptionsQuery({
    universeReference: UNIVERSES.CLEANING,
    zone,
    prestationReference: cleaningPrestation?.reference,
  });

  // The customer may have chosen them for another cleaning, which has other options and prices. Existing bookings keep
  // theirs.
  const isNew = mode === 'creation';
  useEffect(() => {
    if (!isNew || !offered) return;
    const available = chosen.flatMap(
      ({ reference }) => offered.find((option) => option.reference === reference) ?? [],
    );
    if (!shallowEqual(available, chosen))
      dispatch(actions.basket.setBasketAttributeValue('cleaningPrestationOptions', available));
  }, [isNew, chosen, offered, dispatch]);

  return { offered, error, chosen, isLoading };
};
