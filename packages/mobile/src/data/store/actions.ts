import { deleteAccount } from '@/data/session/deleteAccount';
import { oauthConnect } from '@/data/session/oauthConnect';
import { pushNotificationsSubscribed } from '@/data/session/phoneRegistration';
import { setInitial } from '@/data/session/restoreSession';
import { fetchSessionHash } from '@/data/session/sessionCookie';
import { signin } from '@/data/session/signIn';
import { signout } from '@/data/session/signOut';
import { signup } from '@/data/session/signUp';
import * as basketChoices from './slices/basket/actions';
import { createPotential, validatePotential } from './slices/basket/thunks/createPotential';
import { initializeModification } from './slices/basket/thunks/initializeModification';
import { fetchTimeSlots, refetchTimeSlots, setAppointmentDate } from './slices/basket/thunks/timeSlots';
import { fetch as fetchConfig } from './slices/config';
import { checkEmailTaken, set } from './slices/newUser';
import { checkAvailability, fetchPreviousPros } from './slices/proAccounts';
import { fetch as fetchUniverses } from './slices/universes';
import * as users from './slices/users/actions';

const basket = {
  ...basketChoices,
  fetchTimeSlots,
  refetchTimeSlots,
  setAppointmentDate,
  validatePotential,
  createPotential,
  initializeModification,
};

const session = {
  signin,
  signup,
  oauthConnect,
  setInitial,
  pushNotificationsSubscribed,
  fetchSessionHash,
  signout,
  deleteAccount,
};

/** All actions that screens can dispatch, by slice. */
export const actions = {
  basket,
  config: { fetch: fetchConfig },
  newUser: { set, checkEmailTaken },
  proAccounts: { checkAvailability, fetchPreviousPros },
  universes: { fetch: fetchUniverses },
  users: { ...users, ...session },
};
