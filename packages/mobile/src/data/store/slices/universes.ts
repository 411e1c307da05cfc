import { createSelector } from '@reduxjs/toolkit';
import type { Universe } from '@tolvik/common/catalogue/types';
import { universeMapper } from '@tolvik/common/catalogue/universeMapper';
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { readList, readRecord, unwrapData } from '@/data/endpoints/responses';
import { universes as endpoint } from '@/data/endpoints/universes';
import { type Action, actionTypes } from '../conventions/actions';
import { apiCall } from '../conventions/apiCall';
import { exporter } from '../conventions/exporter';
import { onFetchError, onFetchStart } from '../conventions/fetchState';
import { fetchInitialArrayState, type ListState, onFetchSuccess } from '../conventions/listState';

/** The home screen shows the spotlight of the default zone to all customers. */
const SPOTLIGHT_ZONE = '1';

const uniqueBy = <Item>(items: Item[], getKey: (item: Item) => string) => {
  const seen = new Set<string>();
  return items.filter((item) => !seen.has(getKey(item)) && seen.add(getKey(item)));
};

type UniversesState = ListState<Universe> & {
  fetchedAt?: DateTime;
  /** The country of these services and prices. */
  country?: Country;
};
type Catalogue = (Universe[] | { data: Universe[] }) & { country?: Country };
export type WithUniverses = { universes: UniversesState };

export const FETCH = actionTypes('UNIVERSES_FETCH');

export const fetch = () => {
  const country = getCurrentCountry();
  return apiCall(
    FETCH,
    endpoint.get,
    (response): Catalogue => ({
      // The app can't open without a catalogue, so null is an error here, and not an empty list.
      data: readList(readRecord(unwrapData(response))).map(universeMapper),
      country,
    }),
  );
};

export const initialState: UniversesState = {
  ...fetchInitialArrayState,
  fetchedAt: undefined,
  country: undefined,
};

export const reducer = exporter(initialState, {
  [FETCH.START]: onFetchStart,
  [FETCH.SUCCESS]: (state, action: Required<Action<Catalogue>>) => {
    const { country = getCurrentCountry() } = action.payload;
    // The country has changed during this request. The catalogue of the new country is already being fetched.
    if (country !== getCurrentCountry()) return state;
    return { ...onFetchSuccess(state, action), fetchedAt: localDateTime(), country };
  },
  [FETCH.ERROR]: onFetchError,
});

export const getUniversesSelector = ({ universes }: WithUniverses) => universes.all;

/** An old catalogue can still be used, but not one of another country. */
export const hasCatalogueForCurrentCountry = ({ universes }: WithUniverses) =>
  universes.country === getCurrentCountry();

export const getAllPrestationsSelector = createSelector(getUniversesSelector, (universes) =>
  universes
    .flatMap((universe) => universe.categories)
    .flatMap((category) => category.subcategories)
    .flatMap((subcategory) => subcategory.prestations),
);

export const getAllSpotlightPrestationsSelector = createSelector(getAllPrestationsSelector, (prestations) => {
  const rank = (position?: number) => position ?? Number.MAX_SAFE_INTEGER;
  const spotlights = prestations
    .filter((prestation) => prestation.spotlight?.[SPOTLIGHT_ZONE] === true)
    .sort(
      (a, b) => rank(a.spotlight_position?.[SPOTLIGHT_ZONE]) - rank(b.spotlight_position?.[SPOTLIGHT_ZONE]),
    );
  // A prestation can be in several subcategories: keep its best position.
  return uniqueBy(spotlights, (prestation) => prestation.reference);
});
