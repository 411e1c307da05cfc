import { FORMATS, formatDate } from '../dates/formatDate';
import type { DateTimeInput } from '../dates/localDateTime';

/**
 * The date in a request for the universe at an earlier time. It also serves as a cache key without expiry,
 * because a past catalogue never changes.
 */
export const formatUniverseDate = (date: DateTimeInput) => formatDate(date, FORMATS.DATETIME.TIMESTAMPS);
