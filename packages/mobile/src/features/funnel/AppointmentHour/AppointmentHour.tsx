import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { HourStep } from './HourStep';

/** Nothing to show without a day: that of a change that has just been sent is gone with its basket. */
export function AppointmentHour() {
  const appointmentDate = useAppSelector(({ basket }) => basket.appointmentDate);
  const universe = useAppSelector(getCurrentUniverse);
  return appointmentDate && universe ? (
    <HourStep appointmentDate={appointmentDate} universe={universe} />
  ) : null;
}
