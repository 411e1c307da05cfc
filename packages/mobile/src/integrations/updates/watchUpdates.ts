import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/data/config/environment';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { links } from '@/integrations/links/links';
import { tryOrReport } from '@/integrations/tryOrReport';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

/** A tapped link or push notification can arrive later than the customer. It has opened its screen after this time. */
const ARRIVAL_MS = 1000;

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
 * `canRestart` must agree twice. When the customer leaves: on Android, system dialogs and payments also send the app to
 * the background, and what they belong to can end just before the return. And after the return, because a link can have
 * opened a screen. Otherwise the update waits for another return, or for the next launch, when the system installs it.
 * Returns a function that stops all this.
 */
export const watchUpdates = (canRestart: () => boolean) => {
  let isDownloaded = false;
  let wasAway = false;
  let couldRestart = false;
  let arrival: ReturnType<typeof setTimeout> | undefined;

  const onReturn = async () => {
    wasAway = false;
    if (isDownloaded && !isStaging()) {
      if (couldRestart && canRestart()) await installUpdate();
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
