import { localDateTime } from '../dates/localDateTime';
import type { CancellationInfo } from './types';

/** The price of a cancellation at `now`, in cents. `fees` are sorted by `until`, the earliest first. */
export const getCancellationFee = ({ fees }: Pick<CancellationInfo, 'fees'>, now = localDateTime()) =>
  fees.find(({ until }) => now.isBefore(until))?.amount ?? 0;

/**
 * The session with which the cancellation starts. To cancel all sessions, the server needs one that can still be
 * cancelled, and the pro may have cancelled the given one.
 */
export const findSessionToCancel = (infos: CancellationInfo[], publicId: string, isForAll: boolean) => {
  const session = infos.find(({ public_id }) => public_id === publicId);
  if (!isForAll || session?.cancellable) return session;
  return infos.find(({ cancellable }) => cancellable) ?? session;
};
