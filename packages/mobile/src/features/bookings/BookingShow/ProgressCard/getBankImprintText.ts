import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos.progress_card');

/** How long after the appointment a bank statement may still show the card imprint. */
const IMPRINT_DAYS = 5;

export const getBankImprintText = (appointment?: string | null) => {
  const isStillVisible =
    appointment && localDateTime().isBefore(localDateTime(appointment).add(IMPRINT_DAYS, 'day'));
  return isStillVisible ? t('.content.cancelled.bank_imprint') : undefined;
};
