/*
 * Checks the order in which two stacked modals close when the booking is cancelled from outside.
 * The test opens the reasons above the dialog, changes the booking, and counts the open modals
 * after each step.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { useState } from 'react';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { runAfterClosing } from '@/ui/modals/runAfterClosing';
import { BookingCancelModal } from './BookingCancelModal';

// On iOS, the reasons open in a sheet above the dialog.
jest.mock('@/ui/inputs/Select', () => jest.requireActual('../../../../ui/inputs/Select'));
// The mock records the callback without running it. That lets the test stop between the two
// closings and look at the state there.
jest.mock('@/ui/modals/runAfterClosing', () => ({ runAfterClosing: jest.fn() }));

beforeEach(openPhone);
afterEach(closePhone);

/**
 * Assigned on each render of BookingShow, so the test can change state that lives inside the
 * component.
 */
let cancelElsewhere: () => void;
const BookingShow = () => {
  const [booking, setBooking] = useState(haircutPotential);
  cancelElsewhere = () => setBooking({ ...booking, stage: 'Cancelled' });
  return (
    <BookingCancelModal
      booking={booking}
      isOpen
      cancellationMessage=""
      onClose={jest.fn()}
      modifyCleaningBooking={jest.fn()}
      legacyModifyAppointment={jest.fn()}
    />
  );
};

it('closes before the dialog when the booking changes, because iOS can’t close both at once', async () => {
  // Counts open modals by the label of their close control.
  const countModals = () => screen.queryAllByLabelText('Close the dialogue box').length;
  await openMainStack(store, { BookingShow });
  await fireEvent.press(screen.getByRole('button', { name: 'Reason for cancelling' }));
  // The dialog and the sheet with the reasons.
  expect(countModals()).toBe(2);
  await act(() => cancelElsewhere());
  // One modal must still be open, since the recorded callback hasn't run yet.
  expect(countModals()).toBe(1);
  // Plays the part of the finished closing animation by running the last recorded callback.
  await act(() => jest.mocked(runAfterClosing).mock.lastCall?.[0]());
  expect(countModals()).toBe(0);
});
