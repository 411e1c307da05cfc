import { localDateTime } from '../dates/localDateTime';

type Appointment = string | null | undefined;

/** Compares the moments, because the server sends some appointments with a time zone and others without. */
export const hasMoved = (before: Appointment, now: Appointment) =>
  Boolean(before && now && !localDateTime(before).isSame(now, 'minute'));
