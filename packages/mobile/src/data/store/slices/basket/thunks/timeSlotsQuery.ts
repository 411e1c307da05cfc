import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { type DateTime, ISO_8601_WITH_OFFSET } from '@tolvik/common/dates/localDateTime';
import { areExclusive } from '@tolvik/common/pros/choices';
import type { TimeSlotsQuery } from '@/data/endpoints/timeSlots';
import type { WithBasket } from '../reducer';
import { getAllPrestationsInBasket } from '../selectors/prestations';
import { getWantedProChoices } from '../selectors/proChoices';

const undefinedIfEmpty = <Item>(list: Item[]) => (list.length > 0 ? list : undefined);

/** The fields of the basket that affect which time slots are available. */
export const getTimeSlotsQuery = (state: WithBasket, date?: DateTime): TimeSlotsQuery => {
  const { address, universe, proGender, weekly_recurrence } = state.basket;
  const wanted = getWantedProChoices(state);
  return {
    zipCode: address.zip_code,
    universe,
    date: date?.format(ISO_8601_WITH_OFFSET),
    prestations: undefinedIfEmpty(getAllPrestationsInBasket(state)),
    proGender: proGender ?? undefined,
    exclusivePro: areExclusive(wanted),
    proChoiceSources: undefinedIfEmpty(wanted.map(({ source }) => source)),
    weeklyRecurrence: isCleaningReference(universe) ? (weekly_recurrence ?? undefined) : undefined,
  };
};
