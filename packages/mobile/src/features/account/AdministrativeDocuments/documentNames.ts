import type { AdministrativeDocumentRecord } from '@tolvik/common/administrativeDocuments';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';

/** Prefix of the downloaded files: CI for the tax credit, CAF for the family allowance. */
export type FileNameShortcut = 'CI' | 'CAF';

type Period = Pick<AdministrativeDocumentRecord, 'year' | 'month'>;

export const getPeriodLabel = ({ year, month }: Period) =>
  month
    ? capitalize(formatDate(`${year}-${String(month).padStart(2, '0')}-01`, FORMATS.DATE.MONTH_YEAR))
    : String(year);

export const getFileName = (
  shortcut: FileNameShortcut,
  { year, month, pro_first_name }: AdministrativeDocumentRecord,
) => [shortcut, 'tolvik', year, ...(month ? [month] : []), pro_first_name].join('_');
