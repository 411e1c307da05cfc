import { localDateTime } from '../dates/localDateTime';
import type { CancellationInfo } from './types';

/** What it costs in cents to cancel now: each fee holds until its moment, the earliest first. */
export const getCancellationFee = ({ fees }: Pick<CancellationInfo, 'fees'>, now = localDateTime()) =>
  fees.find(({ until }) => now.isBefore(until))?.amount ?? 0;
