import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/core/config/environment';
import { get } from '@/core/http/client';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { links } from '@/integrations/links/links';
import { tryOrReport } from '@/integrations/tryOrReport';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

/** The system can report a tapped link or push notification only after the app is active. By then, its screen is open. */
const ARRIVAL_MS = 1000;

/** Short, because the customer is already using the app. */
const RESPONSE_MS = 2000;

/**
 * Without a network, a restarted app can't open any screen or restore the session. The running app still shows the
 * bookings that it has loaded before.
 */
const canLaunch = () =>
  get('/config', { timeout: RESPONSE_MS }).then(
    () => true,
    () => false,
  );

const installUpdate = () => tryOrReport(() => links.restartApp(updates.install));

/** Only testers are asked. For customers, the update is installed when they return to the app. */
const offerUpdate = () =>
  showAlert({
    title: t('.title'),
    buttons: [
      { text: t('.skip'), style: 'cancel' },
      { text: t('.update'), onPress: installUpdate },
    ],
  });

/**
 * Downloads an update when the customer returns to the app, and installs it at a later return. This restarts the app, so
 * `canRestart` must be true twice:
 * - when the customer leaves, because they may only have gone to their bank's app to confirm a payment. It can be over
 *   when they return, but they still want to see its result.
 * - after the return, because a link or push notification may have opened a screen.
 * Otherwise the update waits for another return, or for the next launch. Returns a function that stops the checks.
 */
export const watchUpdates = (canRestart: () => boolean) => {
  let isDownloaded = false;
  let wasAway = false;
  let couldRestart = false;
  let arrival: ReturnType<typeof setTimeout> | undefined;

  const onReturn = async () => {
    wasAway = false;
    if (isDownloaded && !isStaging()) {
      // The request comes first: while it runs, the customer may open something or leave again.
      if (couldRestart && (await canLaunch()) && canRestart() && !wasAway) await installUpdate();
      return;
    }
    isDownloaded = await updates.fetch();
    if (isDownloaded && isStaging()) offerUpdate();
  };

  const subscription = AppState.addEventListener('change', (state) => {
    clearTimeout(arrival);
    if (state === 'background') {
      wasAway = true;
      couldRestart = canRestart();
    }
    // On iOS, system dialogs only make the app inactive: the customer has not been away.
    if (state === 'active' && wasAway) arrival = setTimeout(() => tryOrReport(onReturn), ARRIVAL_MS);
  });
  return () => {
    clearTimeout(arrival);
    subscription.remove();
  };
};
