import {
  extractAddressFromBooking,
  extractAppointmentFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import type { CleaningPrestation, Universe } from '@tolvik/common/catalogue/types';
import { memo } from 'react';
import { Address } from '@/features/basket/shared/Address/Address';
import { MultipleCleaningAppointments } from '@/features/basket/shared/appointments/MultipleCleaningAppointments';
import {
  getRecurrentFrequencyText,
  getSpotFrequencyText,
} from '@/features/basket/shared/cleaning/getFrequencyText';
import { PrestationsPrices } from '@/features/basket/shared/cleaning/PrestationsPrices';
import { BasketSections } from '@/features/basket/shared/lines/BasketSections';
import { ProChoices } from '@/features/basket/shared/ProChoices/ProChoices';
import type { BookedBasketProps, DisplayMode } from '../bookedBasketProps';
import { getRequestedPros } from '../getRequestedPros';
import { hasSavedAsMember } from '../hasSavedAsMember';
import { MembershipCard } from './MembershipCard';
import { priceCleaningBooking } from './priceCleaningBooking';

/** Also shown for a single session of a regular cleaning. */
const getBookedFrequencyText = (
  { weekly_recurrence }: Pick<Booking, 'weekly_recurrence'>,
  { is_recurrent }: Pick<CleaningPrestation, 'is_recurrent'>,
  { weekly_recurrences }: Pick<Universe, 'weekly_recurrences'>,
) => {
  if (typeof weekly_recurrence !== 'number') return undefined;
  return is_recurrent
    ? getRecurrentFrequencyText(weekly_recurrence, weekly_recurrences)
    : getSpotFrequencyText();
};

type BookingCleaningBasketProps = BookedBasketProps & {
  displayMode?: DisplayMode;
  isPriceSectionOpenByDefault?: boolean;
};

export const BookingCleaningBasket = memo(function BookingCleaningBasket({
  booking,
  universe,
  displayMode = 'multiple',
  isPriceSectionOpenByDefault = false,
  children,
}: BookingCleaningBasketProps) {
  const pricedCleaning = priceCleaningBooking(booking, universe);
  const isRegular = pricedCleaning?.cleaningPrestation.is_recurrent ?? false;
  const showsAllSessions = isRegular && displayMode === 'multiple';
  const hasMembership = booking.has_membership ?? false;
  const saving = hasMembership && pricedCleaning ? pricedCleaning.prices.membership.reduction : 0;
  const hasMembershipCard = isRegular
    ? hasMembership && showsAllSessions && !isCancelled(booking)
    : hasSavedAsMember(booking, saving);
  const wantedPros = getRequestedPros(booking);
  return (
    <BasketSections footer={children}>
      <Address address={extractAddressFromBooking(booking)} />
      {pricedCleaning ? (
        <PrestationsPrices
          {...pricedCleaning}
          duration={booking.duration}
          hasPets={booking.has_pets}
          hasMembership={hasMembership}
          membershipReduction={saving}
          isRecurrent={showsAllSessions}
          frequencyText={getBookedFrequencyText(booking, pricedCleaning.cleaningPrestation, universe)}
          isOpen={isPriceSectionOpenByDefault}
        />
      ) : null}
      <MultipleCleaningAppointments
        appointment={extractAppointmentFromBooking(booking)}
        weeklyRecurrence={showsAllSessions ? booking.weekly_recurrence : undefined}
      />
      {wantedPros.length > 0 ? <ProChoices proChoices={wantedPros} /> : null}
      {pricedCleaning && hasMembershipCard ? <MembershipCard {...pricedCleaning} /> : null}
    </BasketSections>
  );
});
