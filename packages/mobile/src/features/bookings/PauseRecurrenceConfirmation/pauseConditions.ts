import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { CancellationInfo, OrderRecord } from '@tolvik/common/bookings/types';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';

type Session = Pick<OrderRecord, 'public_id' | 'appointment'>;

/** A pause cancels the sessions between its first and its last day, both included. */
export const isPausedSession = ({ appointment }: Session, startDate: DateTime, endDate: DateTime) => {
  if (!appointment) return false;
  const date = localDateTime(appointment);
  return date.isSameOrAfter(startDate, 'day') && date.isSameOrBefore(endDate, 'day');
};

/** Whether the session can still be cancelled, and the fee for it. */
export const getPauseConditions = ({ public_id }: Session, cancellationInfo: CancellationInfo[] = []) => {
  const info = cancellationInfo.find((session) => session.public_id === public_id);
  return { canBePaused: info?.cancellable ?? false, fee: info ? getCancellationFee(info) : 0 };
};
