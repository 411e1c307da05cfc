import type { PrestationOption } from '@tolvik/common/catalogue/types';

type WithReference = { reference: string };

export const isOptionSelected = ({ reference }: WithReference, options: WithReference[] = []) =>
  options.some((option) => option.reference === reference);

/** Keeps the options in the order in which they were chosen. */
export const toggleOption = (option: PrestationOption, options: PrestationOption[] = []) =>
  isOptionSelected(option, options)
    ? options.filter(({ reference }) => reference !== option.reference)
    : [...options, option];
