import { localDateTime } from '../dates/localDateTime';
import type { CancellationInfo } from './types';

/** The price of a cancellation at `now`, in cents. `fees` are sorted by `until`, the earliest first. */
export const getCancellationFee = ({ fees }: Pick<CancellationInfo, 'fees'>, now = localDateTime()) =>
  fees.find(({ until }) => now.isBefore(until))?.amount ?? 0;

/**
 * The session with which the cancellation starts. For all sessions, this is the next one, because it can cost a fee. The
 * given one may be later, or the pro may have cancelled it.
 */
export const findSessionToCancel = (infos: CancellationInfo[], publicId: string, isForAll: boolean) => {
  const shown = infos.find(({ public_id }) => public_id === publicId);
  if (!isForAll) return shown;
  const [next = shown] = infos
    .filter(({ cancellable }) => cancellable)
    .sort((one, other) => localDateTime(one.appointment).diff(other.appointment));
  return next;
};
