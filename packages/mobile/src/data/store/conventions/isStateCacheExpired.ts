import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';

const ONE_HOUR_IN_SECONDS = 3600;

export const isStateCacheExpired = ({ fetchedAt }: { fetchedAt?: DateTime }) =>
  !fetchedAt || localDateTime().diff(fetchedAt, 'second') > ONE_HOUR_IN_SECONDS;
