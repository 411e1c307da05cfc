/*
 * Renders the part of a loaded booking that follows its progress card, from notices and
 * counter-proposals down to cancellation and the FAQ. It holds no state: `BookingInfos` passes in
 * the result of `useBookingInfos`, and the values are handed on to the sections as props. Actions
 * travel back through callbacks, so `openBookingCancelModal` changes state in the hook, and the
 * dialog itself is left to `BookingDialogs`, outside these sections.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { CancelSection } from '@/features/cancellation/shared/CancelSection/CancelSection';
import { CounterProposalsSection } from '@/features/cancellation/shared/CounterProposalsSection/CounterProposalsSection';
import { InstantTaxCredit } from '@/features/membership/shared/bookingTaxCredit/InstantTaxCredit';
import { BookingDetails } from '../BookingDetails/BookingDetails';
import { BookingFaq } from '../BookingFaq/BookingFaq';
import { SwitchedToPreferredProChoiceAlert } from '../exclusivePro/SwitchedToPreferredProChoiceAlert';
import { PauseRecurrenceSection } from '../PauseRecurrenceSection/PauseRecurrenceSection';
import { ProSection } from '../ProSection/ProSection';
import type { LoadedBookingInfos } from './useBookingInfos';

/**
 * `BookingInfos` also puts this on the failure shown for a booking error, so finding it means that
 * loading has ended, not that it succeeded.
 */
export const BOOKING_LOADED_TEST_ID = 'booking-infos-data-loaded';
export const UNIVERSE_LOADED_TEST_ID = 'booking-infos-universe-loaded';

/** The sections below the progress card. Each section decides itself whether it applies to the booking. */
export const BookingSections = (infos: LoadedBookingInfos) => {
  const { booking, openBookingCancelModal, legacyModifyAppointment } = infos;
  // When an order passes from pro "a" to pro "b", the changed key remounts `ProSection` and drops
  // its local state. For a booking that is not an order the key stays undefined, so it causes no
  // remount.
  return (
    <>
      <SwitchedToPreferredProChoiceAlert
        booking={booking}
        switchToPreferredProsError={infos.switchToPreferredProsError}
      />
      <CounterProposalsSection
        booking={booking}
        legacyModifyAppointment={legacyModifyAppointment}
        modifyCleaningBooking={infos.modifyCleaningBooking}
        hasCounterProposalBeenAccepted={infos.hasCounterProposalBeenAccepted}
      />
      <ProSection
        // A question about one pro must not be answered for the next.
        key={isOrder(booking) ? booking.pro?.public_id : undefined}
        booking={booking}
      />
      <InstantTaxCredit booking={booking} />
      <BookingDetails
        booking={booking}
        hasNewModificationMode={infos.hasNewModificationMode}
        modificationButtonDisabledReason={infos.modificationButtonDisabledReason}
        isBookingToModifyLoading={infos.isBookingToModifyLoading}
        isModificationButtonVisible={infos.isModificationButtonVisible}
        // An open dialog shows them itself.
        modificationErrors={infos.isModifyCleaningOrdersModalVisible ? null : infos.modificationErrors}
        onCleaningModificationButtonPress={infos.onCleaningModificationButtonPress}
        legacyModifyAppointment={legacyModifyAppointment}
        legacyModifyPrestations={infos.legacyModifyPrestations}
        universe={infos.universe}
        testID={UNIVERSE_LOADED_TEST_ID}
      />
      <PauseRecurrenceSection booking={booking} />
      <CancelSection booking={booking} openBookingCancelModal={openBookingCancelModal} />
      <BookingFaq booking={booking} />
    </>
  );
};
