import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/data/config/environment';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { links } from '@/integrations/links/links';
import { tryOrReport } from '@/integrations/tryOrReport';
import { areUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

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
 * Checks for updates each time the app returns from the background. This excludes system dialogs, which make the app
 * inactive on iOS, and other apps that the customer visits while updates are paused, such as the bank's. Returns a
 * function that stops the checks.
 */
export const watchUpdates = () => {
  let isDownloaded = false;
  let wasAway = false;

  const onReturn = async () => {
    if (isDownloaded && !isStaging()) return installUpdate();
    isDownloaded = await updates.fetch();
    if (isDownloaded && isStaging()) offerUpdate();
  };

  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = !areUpdatesPaused();
    if (state !== 'active') return;
    if (wasAway && !areUpdatesPaused()) tryOrReport(onReturn);
    wasAway = false;
  });
  return () => subscription.remove();
};
