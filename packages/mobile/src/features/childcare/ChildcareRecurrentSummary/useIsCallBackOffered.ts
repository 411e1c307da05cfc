import { isWeekDayAndOfficeHours } from '@tolvik/common/dates/compare';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useVariant } from '@/integrations/experiments/useVariant';

/** Only during office hours, when our team can call back on the same day. */
export const useIsCallBackOffered = () => {
  const { value } = useVariant('cst-childcare-recurrent-summary-call-me-back');
  return value === 'treatment' && isWeekDayAndOfficeHours(localDateTime());
};
