import { type DateTime, localDateTime } from '../dates/localDateTime';
import { memoizeByObject } from '../memoizeByObject';
import type { Absence, ProAccount } from '../pros/types';

/** Memoized, because the day list checks each pro for each day. */
const getBounds = memoizeByObject(({ off_from, off_until }: Absence) => ({
  start: localDateTime(off_from).startOf('day').valueOf(),
  end: localDateTime(off_until).endOf('day').valueOf(),
}));

export const isAbsent = ({ absences }: Pick<ProAccount, 'absences'>, date: DateTime) => {
  const instant = date.valueOf();
  return (absences ?? []).some((absence) => {
    const { start, end } = getBounds(absence);
    return start <= instant && instant <= end;
  });
};
