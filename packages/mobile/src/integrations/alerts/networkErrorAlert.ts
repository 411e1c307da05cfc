import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const t = translate('alerts.network_error');

/** The app does not work without the catalogue, so the customer can only retry. */
export const networkErrorAlert = (onPress: () => void) =>
  showAlert({
    title: t('.title'),
    message: t('.message'),
    buttons: [{ text: t('.button'), onPress }],
  });
