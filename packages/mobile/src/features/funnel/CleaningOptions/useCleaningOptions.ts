import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useCallback, useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useGetCleaningPrestationOptionsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';

export const isOptionSelected = ({ reference }: PrestationOption, options: PrestationOption[]) =>
  options.some((option) => option.reference === reference);

/** Keeps the options in the order in which they were chosen. */
const toggleOption = (option: PrestationOption, options: PrestationOption[]) =>
  isOptionSelected(option, options)
    ? options.filter(({ reference }) => reference !== option.reference)
    : [...options, option];

const NO_OPTIONS: PrestationOption[] = [];
const setOptions = (options: PrestationOption[]) =>
  actions.basket.setBasketAttributeValue('cleaningPrestationOptions', options);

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
    if (!shallowEqual(available, chosen)) dispatch(setOptions(available));
  }, [isNew, chosen, offered, dispatch]);

  const toggle = useCallback(
    (option: PrestationOption) =>
      // Reads the current state: a second quick tap may come before the re-render.
      dispatch((_, getState) => {
        const options = toggleOption(option, getState().basket.cleaningPrestationOptions ?? []);
        dispatch(setOptions(options));
      }),
    [dispatch],
  );
  return { offered, error, chosen, isLoading, toggle };
};
