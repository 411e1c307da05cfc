import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/core/config/environment';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { tryOrReport } from '@/integrations/tryOrReport';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

/** The system can report a tapped link or push notification only after the app is active. By then, its screen is open. */
const ARRIVAL_MS = 1000;

const installUpdate = () => tryOrReport(updates.install);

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
 * Downloads an update when the customer returns to the app, and installs it at a later return. This restarts the app: if
 * `canRestart` returns false, the update waits for another return, or for the next launch. Returns a function that stops
 * the checks.
 */
export const watchUpdates = (canRestart: () => boolean) => {
  let isDownloaded = false;
  let wasAway = false;
  let arrival: ReturnType<typeof setTimeout> | undefined;

  const onReturn = async () => {
    wasAway = false;
    if (isDownloaded && !isStaging()) {
      if (canRestart()) await installUpdate();
      return;
    }
    isDownloaded = await updates.fetch();
    if (isDownloaded && isStaging()) offerUpdate();
  };

  const subscription = AppState.addEventListener('change', (state) => {
    clearTimeout(arrival);
    if (state === 'background') wasAway = true;
    // On iOS, system dialogs only make the app inactive: the customer has not been away.
    if (state === 'active' && wasAway) arrival = setTimeout(() => tryOrReport(onReturn), ARRIVAL_MS);
  });
  return () => {
    clearTimeout(arrival);
    subscription.remove();
  };
};
