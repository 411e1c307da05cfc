import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos.progress_card');

/** How long banks may show an imprint after the appointment. */
const IMPRINT_DAYS = 5;

export const getBankImprintText = (appointment?: string | null) => {
  const isStillThere =
    appointment && localDateTime().isBefore(localDateTime(appointment).add(IMPRINT_DAYS, 'day'));
  return isStillThere ? t('.content.cancelled.bank_imprint') : undefined;
};
