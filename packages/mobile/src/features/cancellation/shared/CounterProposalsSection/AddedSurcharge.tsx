import { getAddedSurcharge } from '@tolvik/common/bookings/addedSurcharge';
import type { Booking } from '@tolvik/common/bookings/types';
import { useUniverseOfBooking } from '@/data/queries/universeAtDate';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { Text } from '@/ui/typography/Text';

type AddedSurchargeProps = { booking: Booking; time: string };

/** Says below a proposed time that the booking would cost more. */
export function AddedSurcharge({ booking, time }: AddedSurchargeProps) {
  const { data: universe } = useUniverseOfBooking(booking);
  const config = useAppSelector(getCurrentConfig);
  if (!universe) return null;
  const surcharge = getAddedSurcharge(booking, time, universe, {
    comboPrices: config?.prestations_combo_prices,
    membershipComboPrices: config?.prestations_member_combo_prices,
  });
  return surcharge ? <Text.SM>{surcharge}</Text.SM> : null;
}
