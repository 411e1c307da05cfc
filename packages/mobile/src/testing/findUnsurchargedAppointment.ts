import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { isAppointmentDailySurcharged } from '@tolvik/common/pricing/surcharges';
import { today } from '@tolvik/sandbox/clock';
import { holidays } from '@tolvik/sandbox/records/holidays';

/** An appointment on a day without a surcharge, so that prices don't depend on the day on which the test runs. */
export const findUnsurchargedAppointment = () => {
  let primary = localDateTime().add(5, 'day').startOf('day').set({ hour: 14 });
  while (isAppointmentDailySurcharged(primary, holidays('FR', today('FR')))) primary = primary.add(1, 'day');
  return { primary, secondary: [] };
};
