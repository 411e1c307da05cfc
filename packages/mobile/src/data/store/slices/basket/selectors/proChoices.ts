import { createSelector } from '@reduxjs/toolkit';
import { isWanted } from '@tolvik/common/pros/choices';
import { PRO_CHOICE_SOURCES } from '@tolvik/common/pros/references';
import type { ProChoice, ProChoiceValue } from '@tolvik/common/pros/types';
import { getProChoices } from './fields';

type MadeChoice = ProChoice & { value: ProChoiceValue };

/** The pros about whom the customer said something. */
export const getAllProChoices = createSelector(getProChoices, (choices) =>
  choices.filter((choice): choice is MadeChoice => Boolean(choice.value)),
);

export const getWantedProChoices = createSelector(getProChoices, (choices) => choices.filter(isWanted));

export const getWantedPros = createSelector(getWantedProChoices, (choices) => choices.map(({ pro }) => pro));

/** The customer came through the page of a pro. */
export const hasProProfileChoice = createSelector(getProChoices, (choices) =>
  choices.some(({ source }) => source === PRO_CHOICE_SOURCES.PRO_PROFILE),
);
