import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { isAppointmentDailySurcharged } from '@tolvik/common/pricing/surcharges';
import { today } from '../../sandbox/src/clock';
import { holidays } from '../../sandbox/src/records/holidays';

/** In some days, at two, on a day that costs no more than others: whenever the test runs, it knows the prices. */
export const findUnsurchargedAppointment = () => {
  let primary = localDateTime().add(5, 'day').startOf('day').set({ hour: 14 });
  while (isAppointmentDailySurcharged(primary, holidays('FR', today('FR')))) primary = primary.add(1, 'day');
  return { primary, secondary: [] };
};
