import { translate } from '@tolvik/common/texts/translate';
import type { PaymentOutcome } from './payment';

const t = translate('screens.payment');

type IdName = Exclude<keyof PaymentOutcome, 'error'>;

/** The payment service returns its errors. This function throws them, with a message for the customer. */
export const requireId = (name: IdName, { error, [name]: id }: PaymentOutcome) => {
  if (error) throw new Error(error.localizedMessage || error.message, { cause: error });
  if (!id) throw new Error(`${t('.default_error_message')} (no id)`);
  return id;
};
