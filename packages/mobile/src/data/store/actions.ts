import * as restoreSession from '@/data/session/restoreSession';
import * as basketChoices from './slices/basket/actions';
import { findNewPro, updatePotentialProGender } from './slices/basket/operations/changePro';
import { createPotential, validatePotential } from './slices/basket/operations/createPotential';
import { fetchTimeSlots } from './slices/basket/operations/fetchTimeSlots';
import { initializeModification } from './slices/basket/operations/initializeModification';
import { createOrderChangeRequest, updatePotential } from './slices/basket/operations/modifyBooking';
import { setAppointmentDate } from './slices/basket/operations/setAppointmentDate';
import * as config from './slices/config';
import * as newUser from './slices/newUser';
import * as proAccounts from './slices/proAccounts';
import * as universes from './slices/universes';
import * as users from './slices/users';

const basket = {
  ...basketChoices,
  fetchTimeSlots,
  setAppointmentDate,
  validatePotential,
  createPotential,
  initializeModification,
  updatePotential,
  createOrderChangeRequest,
  findNewPro,
  updatePotentialProGender,
};

/** Everything that a screen can ask of the store, by slice. */
export const actions = {
  basket,
  config,
  newUser,
  proAccounts,
  universes,
  users: { ...users, ...restoreSession },
};
