import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { CancellationInfo } from '@tolvik/common/bookings/types';
import { formatTimeLeft } from '@tolvik/common/dates/formatTime';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useClock } from '@/data/hooks/useClock';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel.fees');

type FeesAlertProps = { orderCancellationInfo: CancellationInfo; isForAll: boolean };

/** Shows the current cancellation fee, if there is one. It rises while the dialog is open. */
export function FeesAlert({ orderCancellationInfo, isForAll }: FeesAlertProps) {
  const now = useClock();
  const fee = getCancellationFee(orderCancellationInfo, now);
  const [initialFee] = useState(fee);
  if (fee === 0) return null;
  const secondsLeft = localDateTime(orderCancellationInfo.appointment).diff(now, 'second');
  const textBeforeStart = isForAll ? '.all_sessions' : '.other_cases';
  return (
    <Alert
      type="error"
      title={t('.title')}
      announcementKey={`${fee}`}
      shouldScroll={fee !== initialFee}
      content={t(secondsLeft > 0 ? textBeforeStart : '.after_start', {
        time: formatTimeLeft(secondsLeft),
        fee: formatPrice(fee),
      })}
    />
  );
}
