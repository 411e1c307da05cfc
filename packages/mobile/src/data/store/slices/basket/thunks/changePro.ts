/*
 * Wraps two pro search requests in `apiCall` under their own action types, with parameter types
 * taken from the endpoints so that a changed signature shows up in the callers.
 */
import { proSearch } from '@/data/endpoints/proSearch';
import { apiCall } from '../../../conventions/apiCall';
import { FIND_NEW_PRO, UPDATE_POTENTIAL_PRO_GENDER } from '../actionTypes';

type GenderRequest = Parameters<typeof proSearch.updatePotentialProGender>[0];
type ProRequest = Parameters<typeof proSearch.findNewPro>[0];

export const findNewPro = (request: ProRequest) => apiCall(FIND_NEW_PRO, () => proSearch.findNewPro(request));

export const updatePotentialProGender = (request: GenderRequest) =>
  apiCall(UPDATE_POTENTIAL_PRO_GENDER, () => proSearch.updatePotentialProGender(request));
