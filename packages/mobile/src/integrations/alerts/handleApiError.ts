import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const t = translate('alerts');

/** Tells the customer that something could not be loaded, and offers to retry. */
export const handleApiError = (onPress: () => void) =>
  showAlert({
    title: t('.default.title'),
    message: t('.unknown_api_error.message'),
    buttons: [
      { text: t('.default.buttons.retry'), onPress },
      { text: t('.default.buttons.close'), style: 'cancel' },
    ],
  });
