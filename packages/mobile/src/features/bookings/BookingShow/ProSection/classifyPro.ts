import type { BookedPro } from '@tolvik/common/bookings/types';

const RATE_TO_BE_A_GOOD_PRO = 4.3;
const MINIMUM_OF_SESSIONS_BY_A_GOOD_PRO = 15;
const MINIMUM_OF_SESSIONS_BY_AN_AVERAGE_PRO = 30;

/** Decides what to show about a pro: only a good rating, and only a high number of sessions. */
export const classifyPro = ({
  average_rating,
  orders_delivered_count = 0,
}: Pick<BookedPro, 'average_rating' | 'orders_delivered_count'>) => {
  const isGood = (average_rating ?? 0) >= RATE_TO_BE_A_GOOD_PRO;
  return {
    isGood,
    isNewTalent: orders_delivered_count < MINIMUM_OF_SESSIONS_BY_AN_AVERAGE_PRO,
    hasEnoughSessions:
      orders_delivered_count >=
      (isGood ? MINIMUM_OF_SESSIONS_BY_A_GOOD_PRO : MINIMUM_OF_SESSIONS_BY_AN_AVERAGE_PRO),
  };
};
