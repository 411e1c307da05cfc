import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const text = translate('alerts.network_error');

/** The app can't go on without the catalogue: the only way out is to try again. */
export const networkErrorAlert = (onPress: () => void) =>
  showAlert({
    title: text('.title'),
    message: text('.message'),
    buttons: [{ text: text('.button'), onPress }],
    cancelable: false,
  });
