import { getAddedSurcharge } from '@tolvik/common/bookings/addedSurcharge';
import type { Booking } from '@tolvik/common/bookings/types';
import { findUniverse } from '@tolvik/common/catalogue/findPrestation';
import { getUniversesSelector } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { Text } from '@/ui/typography/Text';

type AddedSurchargeProps = { booking: Booking; time: string };

/** Says below a proposed time that the booking would cost more. */
export function AddedSurcharge({ booking, time }: AddedSurchargeProps) {
  const universe = useAppSelector((state) => findUniverse(booking.universe, getUniversesSelector(state)));
  const surcharge = getAddedSurcharge(booking, time, universe?.holidays ?? null);
  return surcharge ? <Text.SM>{surcharge}</Text.SM> : null;
}
