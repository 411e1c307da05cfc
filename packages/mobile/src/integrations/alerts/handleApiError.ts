import { translate } from '@tolvik/common/texts/translate';
import { showAlert } from './nativeAlert';

const t = translate('alerts');

/** For a list that could not be loaded: the customer may try again or leave it. */
export const handleApiError = (onPress: () => void) =>
  showAlert({
    title: t('.default.title'),
    message: t('.unknown_api_error.message'),
    buttons: [
      { text: t('.default.buttons.retry'), onPress },
      { text: t('.default.buttons.close'), style: 'cancel' },
    ],
  });
