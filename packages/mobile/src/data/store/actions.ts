import { deleteAccount } from '@/data/session/deleteAccount';
import { forgottenPassword, initForgottenPassword } from '@/data/session/forgottenPassword';
import { oauthConnect } from '@/data/session/oauthConnect';
import { pushNotificationsSubscribed } from '@/data/session/pushSubscription';
import { setInitial } from '@/data/session/restoreSession';
import { fetchSessionHash } from '@/data/session/sessionCookie';
import { signin } from '@/data/session/signIn';
import { signout } from '@/data/session/signOut';
import { signup } from '@/data/session/signUp';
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

const session = {
  signin,
  signup,
  oauthConnect,
  initForgottenPassword,
  forgottenPassword,
  setInitial,
  pushNotificationsSubscribed,
  fetchSessionHash,
  signout,
  deleteAccount,
};

/** Everything that a screen can ask of the store, by slice. */
export const actions = {
  basket,
  config,
  newUser,
  proAccounts,
  universes,
  users: { ...users, ...session },
};
