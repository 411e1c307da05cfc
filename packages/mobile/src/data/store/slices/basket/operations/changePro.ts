import { potentials } from '@/data/endpoints/potentials';
import { apiCall } from '../../../conventions/apiCall';
import { FIND_NEW_PRO, UPDATE_POTENTIAL_PRO_GENDER } from '../actionTypes';

type GenderRequest = Parameters<typeof potentials.updatePotentialProGender>[0];
type ProRequest = Parameters<typeof potentials.findNewPro>[0];

export const findNewPro = (request: ProRequest) =>
  apiCall(FIND_NEW_PRO, () => potentials.findNewPro(request));

export const updatePotentialProGender = (request: GenderRequest) =>
  apiCall(UPDATE_POTENTIAL_PRO_GENDER, () => potentials.updatePotentialProGender(request));
