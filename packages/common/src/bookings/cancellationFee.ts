import { localDateTime } from '../dates/localDateTime';
import type { CancellationInfo } from './types';

/** The price of a cancellation at `now`, in cents. `fees` are sorted by `until`, the earliest first. */
export const getCancellationFee = ({ fees }: Pick<CancellationInfo, 'fees'>, now = localDateTime()) =>
  fees.find(({ until }) => now.isBefore(until))?.amount ?? 0;
