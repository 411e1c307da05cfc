import { isWeekDayAndOfficeHours } from '@tolvik/common/dates/compare';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useVariant } from '@/integrations/experiments/useVariant';

/** Only while somebody is there to call today. */
export const useIsCallBackOffered = () => {
  const { value } = useVariant('cst-childcare-recurrent-summary-call-me-back');
  return value === 'treatment' && isWeekDayAndOfficeHours(localDateTime());
};
