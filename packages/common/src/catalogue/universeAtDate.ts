import { FORMATS, formatDate } from '../dates/formatDate';
import type { DateTimeInput } from '../dates/localDateTime';

/**
 * How the marketplace is asked for a universe as it was at an instant, to the second.
 * The past does not change: two equal texts have the same answer for ever.
 */
export const formatUniverseDate = (date: DateTimeInput) => formatDate(date, FORMATS.DATETIME.TIMESTAMPS);
