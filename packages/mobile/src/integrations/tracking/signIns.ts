import { APP_STARTED } from '@/data/storage/keys';
import { oncePerInstall } from '@/integrations/oncePerInstall';
import { tryOrReport } from '@/integrations/tryOrReport';
import { AF_FIRST_OPEN, logAppsflyerEvent } from './attributionEvents';
import { gaTrackEvent } from './firebaseEvents';

/** An installation counts from the first time that a customer is signed in on it. */
export const logAppOpened = () =>
  tryOrReport(() => oncePerInstall(APP_STARTED, () => logAppsflyerEvent(AF_FIRST_OPEN)));

/** The customer typed or chose how to sign in. */
export const logSignInToUniverse = () => gaTrackEvent('Screen_Universes_LoggedIn_Connection');

/** The session of the last launch went on. */
export const logSignInAutoToUniverse = () => gaTrackEvent('Screen_Universes_LoggedIn_Auto');
