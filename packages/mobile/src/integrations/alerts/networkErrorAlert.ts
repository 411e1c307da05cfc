import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const t = translate('alerts.network_error');

/** The app can't go on without the catalogue: the only way out is to try again. */
export const networkErrorAlert = (onPress: () => void) =>
  showAlert({
    title: t('.title'),
    message: t('.message'),
    buttons: [{ text: t('.button'), onPress }],
    cancelable: false,
  });
