/*
 * Turns the cancellation info of one session into a warning with the fee and the time left until
 * that session. The caller decides whether a fee matters at all; this component still renders
 * nothing if the computed fee is zero.
 */
import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { CancellationInfo } from '@tolvik/common/bookings/types';
import { formatTimeLeft } from '@tolvik/common/dates/formatTime';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel.fees');

type FeesAlertProps = { orderCancellationInfo: CancellationInfo; isForAll: boolean };

/** Shows the current cancellation fee, if there is one. */
export function FeesAlert({ orderCancellationInfo, isForAll }: FeesAlertProps) {
  const fee = getCancellationFee(orderCancellationInfo);
  if (fee === 0) return null;
  // Measured from now to the session, so two hours before it the value is 7200. It is computed on
  // render, and no timer here refreshes it.
  const secondsLeft = localDateTime(orderCancellationInfo.appointment).diff(localDateTime(), 'second');
  return (
    <Alert
      type="error"
      title={t('.title')}
      content={t(isForAll ? '.all_sessions' : '.other_cases', {
        time: formatTimeLeft(secondsLeft),
        fee: formatPrice(fee),
      })}
    />
  );
}
