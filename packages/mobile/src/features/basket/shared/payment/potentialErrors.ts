import { translate } from '@tolvik/common/texts/translate';
import { getMessages } from '@/core/http/errors';
import { getAlertLines } from '@/ui/alerts/getAlertLines';

const t = translate('alerts');

/** Why there is no booking, in one line for each reason. */
export const potentialErrors = (error: Error) => {
  const errors = getMessages(error);
  if (Array.isArray(errors)) return getAlertLines(errors);
  const { payment, ...others } = errors;
  return [
    ...getAlertLines(others),
    ...getAlertLines(payment).map((reason) => t('.payment', { error: reason })),
  ];
};
