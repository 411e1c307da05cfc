import type { PrestationOption } from '@tolvik/common/catalogue/types';

type WithReference = { reference: string };

export const isOptionSelected = ({ reference }: WithReference, options: WithReference[] = []) =>
  options.some((option) => option.reference === reference);

/** Keeps the options in the order in which they were chosen. */
export const toggleOption = (option: PrestationOption, options: PrestationOption[] = []) =>
  isOptionSelected(option, options)
    ? options.filter(({ reference }) => reference !== option.reference)
    : [...options, option];

/** The chosen options as they are offered now, with their current prices. */
export const updateOptions = (
  chosen: PrestationOption[],
  offered: PrestationOption[],
  shouldRemoveUnavailable: boolean,
) =>
  chosen.flatMap((option) => {
    const current = offered.find(({ reference }) => reference === option.reference);
    return current ?? (shouldRemoveUnavailable ? [] : option);
  });
