import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const text = translate('alerts');

/** For a list that could not be loaded: the customer may try again or leave it. */
export const handleApiError = (onPress: () => void) =>
  showAlert({
    title: text('.default.title'),
    message: text('.unknown_api_error.message'),
    buttons: [
      { text: text('.default.buttons.retry'), onPress },
      { text: text('.default.buttons.close'), style: 'cancel' },
    ],
  });
