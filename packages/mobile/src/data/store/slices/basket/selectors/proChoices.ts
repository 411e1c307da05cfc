import { createSelector } from '@reduxjs/toolkit';
import { isWanted } from '@tolvik/common/pros/choices';
import { PRO_CHOICE_SOURCES } from '@tolvik/common/pros/references';
import type { ProChoice, ProChoiceValue } from '@tolvik/common/pros/types';
import { getProChoices } from './fields';

type MadeChoice = ProChoice & { value: ProChoiceValue };

/** The pros for whom the customer has made a choice. */
export const getAllProChoices = createSelector(getProChoices, (choices) =>
  choices.filter((choice): choice is MadeChoice => Boolean(choice.value)),
);

export const getWantedProChoices = createSelector(getProChoices, (choices) => choices.filter(isWanted));

export const getWantedPros = createSelector(getWantedProChoices, (choices) => choices.map(({ pro }) => pro));

/** Whether the customer started the booking from a pro's profile page. */
export const hasProProfileChoice = createSelector(getProChoices, (choices) =>
  choices.some(({ source }) => source === PRO_CHOICE_SOURCES.PRO_PROFILE),
);
