import { translate } from '@tolvik/common/texts/translate';
import { AppState } from 'react-native';
import { isStaging } from '@/data/config/environment';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { attempt } from '@/integrations/attempt';
import { updates } from '@/integrations/updates/updates';

const t = translate('modals.version_check');

const install = () => attempt(updates.install);

/** Testers choose the moment. Customers get the update when they come back to the app. */
const offer = () =>
  showAlert({
    title: t('.title'),
    buttons: [
      { text: t('.skip'), style: 'cancel' },
      { text: t('.update'), onPress: install },
    ],
  });

/** Looks for new code each time the app comes back to the foreground. Gives the function that stops it. */
export const watchUpdates = () => {
  let isWaiting = false;
  let wasAway = false;

  const comeBack = async () => {
    if (isWaiting && !isStaging()) return install();
    isWaiting = await updates.fetch();
    if (isWaiting && isStaging()) offer();
  };

  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && wasAway) attempt(comeBack);
    wasAway = state !== 'active';
  });
  return () => subscription.remove();
};
