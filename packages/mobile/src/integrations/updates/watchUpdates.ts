import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/data/config/environment';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { tryOrReport } from '@/integrations/tryOrReport';
import { areUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

const install = () => tryOrReport(updates.install);

/** Testers choose the moment. Customers get the update when they come back to the app. */
const offer = () =>
  showAlert({
    title: t('.title'),
    buttons: [
      { text: t('.skip'), style: 'cancel' },
      { text: t('.update'), onPress: install },
    ],
  });

/**
 * Looks for new code each time the app comes back from the background. On iOS every system dialog makes the app
 * inactive for a moment, and whoever leaves while updates are held (for the bank, say) is expected back: neither
 * counts as away. Gives the function that stops it.
 */
export const watchUpdates = () => {
  let isWaiting = false;
  let wasAway = false;

  const comeBack = async () => {
    if (isWaiting && !isStaging()) return install();
    isWaiting = await updates.fetch();
    if (isWaiting && isStaging()) offer();
  };

  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = !areUpdatesPaused();
    if (state !== 'active') return;
    if (wasAway && !areUpdatesPaused()) tryOrReport(comeBack);
    wasAway = false;
  });
  return () => subscription.remove();
};
