import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import { isPending } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useGetBooking } from '@/data/queries/bookings';
import { getButtonText } from '@/features/home/shared/BookingPreview/previewTexts';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getStatusTexts } from './statusTexts';

/**
 * For the card of a cancelled session: says when the next one is, with a button that opens it. Another pro may have
 * replaced the cancelled one, or be searched for, and a regular booking has more sessions.
 */
export const useNextBooking = (cancelled: Booking) => {
  const navigation = useMainStackNavigation();
  const { data: next } = useGetBooking(getPotentialId(cancelled), 'potential');
  if (!next || !isPending(next)) return undefined;
  const { text } = getStatusTexts(next);
  return {
    secondaryButton: {
      children: getButtonText(next),
      onPress: () => navigation.navigate('BookingShow', { screen: 'BookingInfos', ...toBookingParams(next) }),
    },
    alertInfo: text ? { type: 'info' as const, content: text } : undefined,
  };
};
