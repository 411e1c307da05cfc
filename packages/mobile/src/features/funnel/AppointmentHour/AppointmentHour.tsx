import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { HourStep } from './HourStep';

/** Renders nothing without a day: sending a modification resets the basket while this screen is still mounted. */
export function AppointmentHour() {
  const appointmentDate = useAppSelector(({ basket }) => basket.appointmentDate);
  const universe = useAppSelector(getCurrentUniverse);
  return appointmentDate && universe ? (
    <HourStep appointmentDate={appointmentDate} universe={universe} />
  ) : null;
}
