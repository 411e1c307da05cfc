/*
 * Runs the summary screen against the sandbox marketplace and checks both ways a change can go.
 * Without an accepting pro, the booking itself is changed at once. With one, the customer first
 * sees the price and confirms, and the order then holds a change request.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { formatPrice } from '@tolvik/common/format/prices';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { actions } from '@/data/store/actions';
import { openModification } from '@/testing/openModification';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { Summary } from './Summary';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * `events` sets how far the booking has got before the screen opens: none leaves it among the
 * potentials, `proAccepts` makes it an order.
 */
const openHaircut = async (events: string[] = []) => {
  const booking = findBooking(marketplace, 'haircut', events);
  await openModification({ Summary }, { ...booking, mode: 'modifyPrestations' });
  return booking.bookingId;
};

/**
 * Changes the store directly instead of going through the screens, and `act` lets React render the
 * result. The value replaces the whole basket content, so the list names all three prestations.
 */
const addColour = () =>
  act(() =>
    store.dispatch(
      actions.basket.setBasketAttributeValue('basketContent', [
        { reference: 'woman', prestations: ['woman_cut', 'woman_shampoo', 'woman_color'] },
      ]),
    ),
  );

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('changes a booking directly if no pro has accepted it yet', async () => {
  const bookingId = await openHaircut();
  await addColour();
  await press('Confirm');
  await screen.findByText('Your reservation has been modified.');
  expect(screen.getByText('About the booking')).toBeVisible();
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === bookingId);
  expect(potential?.details.prestations).toEqual([['woman_cut', 'woman_shampoo', 'woman_color']]);
});

it.each([false, true])(
  'asks the customer to confirm, then sends the change to the pro who has accepted (member prices: %s)',
  async (isMember) => {
    // Set before the booking is opened, so that the screen loads it with this membership.
    for (const { details } of marketplace.state.potentials) details.has_membership = isMember;
    const bookingId = await openHaircut(['proAccepts']);
    const route = `POST /customer/orders/${bookingId}/change_requests`;
    await addColour();
    await press('Confirm');
    expect(screen.getByText(/must be validated by /)).toBeVisible();
    // Kept now, while the modal is open, to compare with the price the marketplace stores later.
    const shownPrice = screen.getByText(/New price: €/).children.join('');
    await press('Cancel');
    // Cancelling must not send a change request.
    expect(requestsOf(route)).toEqual([]);

    skipPressDelay();
    await press('Confirm');
    // The button of the screen and the one in the modal both read "Confirm", so the search is
    // limited to the modal.
    await fireEvent.press(within(screen.getByLabelText('Modify appointment')).getByText('Confirm'));
    await screen.findByText(/^Your change request has been sent to /);
    expect(screen.getByText('Messages of the pro')).toBeVisible();
    const order = marketplace.state.orders.find(({ public_id }) => public_id === bookingId);
    // Without a change request the expected price falls back to 0, so the comparison fails instead
    // of throwing.
    expect(shownPrice).toBe(`New price: ${formatPrice(order?.change?.details.total_price ?? 0)}`);
    expect(order?.change?.details.prestations).toEqual([['woman_cut', 'woman_shampoo', 'woman_color']]);
  },
);
