import type { PotentialCreation } from '@tolvik/common/basket/basketState';
import { translate } from '@tolvik/common/texts/translate';
import { getAlertLines } from '@/ui/alerts/getAlertLines';

const t = translate('alerts');

/** Why the marketplace refused the booking. Empty while the bank waits for the customer to confirm the payment. */
export const potentialErrors = ({
  requiresAction,
  errors: { potential, payment, ...others },
}: Pick<PotentialCreation, 'requiresAction' | 'errors'>) =>
  requiresAction
    ? []
    : [
        ...getAlertLines(potential),
        ...getAlertLines(payment).map((error) => t('.payment', { error })),
        ...getAlertLines(others),
      ];
