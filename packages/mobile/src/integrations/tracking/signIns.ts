import { APP_STARTED } from '@/core/storage/keys';
import { oncePerInstall } from '@/integrations/oncePerInstall';
import { tryOrReport } from '@/integrations/tryOrReport';
import { AF_FIRST_OPEN, logAppsflyerEvent } from './attributionEvents';
import { gaTrackEvent } from './firebaseEvents';

/** Tracks an installation the first time that a customer is signed in on it. */
export const logAppOpened = () =>
  tryOrReport(() => oncePerInstall(APP_STARTED, () => logAppsflyerEvent(AF_FIRST_OPEN)));

/** Tracks a sign-in by the customer. */
export const logSignInToUniverse = () => gaTrackEvent('Screen_Universes_LoggedIn_Connection');

/** Tracks a launch with a restored session. */
export const logSignInAutoToUniverse = () => gaTrackEvent('Screen_Universes_LoggedIn_Auto');
