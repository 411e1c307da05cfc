import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { CounterProposalsSection } from './CounterProposalsSection';

beforeEach(openPhone);
afterEach(closePhone);

const ACCEPT = 'PUT /customer/counter_proposals/offer_1/accept';
const { public_id: potentialId } = haircutPotential;
const proposal: CounterProposal = {
  public_id: 'offer_1',
  appointments: ['2026-07-09 10:30:00'],
  comment: ' ',
  pro: {
    first_name: 'Karim',
    gender: 'man',
    profile_picture: 'karim.png',
    profile_url: 'javascript:alert(1)',
  },
};

let booking: Booking;
const modifyCleaningBooking = jest.fn();
const BookingShow = () => (
  <CounterProposalsSection
    booking={booking}
    modifyCleaningBooking={modifyCleaningBooking}
    legacyModifyAppointment={jest.fn()}
  />
);

const open = (
  stage: Booking['stage'] = 'Proposed',
  appointments = proposal.appointments,
  universe: UniverseReference = 'haircut',
) => {
  booking = { ...haircutPotential, stage, universe };
  marketplace.mockResponse(`GET /customer/potentials/${potentialId}/counter_proposals`, {
    body: { data: [{ ...proposal, appointments }] },
  });
  return openMainStack(store, { BookingShow });
};

const accept = async () =>
  fireEvent.press(await screen.findByRole('button', { name: /^Accept (this|a) time slot/ }));

it('shows the default picture if the one of the pro fails to load', async () => {
  await store.dispatch(actions.config.fetch());
  await open();
  const findPicture = () => screen.findByRole('img', { name: 'Karim picture' });
  await fireEvent(await findPicture(), 'error');
  expect(await findPicture()).toHaveProp('source', { uri: expect.stringContaining('/man.png') });
});

it('accepts a single proposed time without a dialog, and opens the order', async () => {
  marketplace.mockResponse(ACCEPT, {
    body: { data: { orders: [{ public_id: 'order_1', type: 'order' }] } },
  });
  await open();
  await accept();
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toEqual({
      screen: 'BookingInfos',
      bookingId: 'order_1',
      bookingType: 'order',
      hasCounterProposalBeenAccepted: true,
    }),
  );
  expect(requestsOf(ACCEPT).map(({ body }) => body)).toEqual([{ appointment: '2026-07-09 10:30:00' }]);
});

it('accepts the time that the customer selects', async () => {
  marketplace.mockResponse(ACCEPT, { body: { data: {} } });
  await open('Proposed', ['2026-07-09 10:30:00', '2026-07-09 14:00:00', '2026-07-10 08:00:00']);
  await accept();
  await fireEvent.press(screen.getByRole('radio', { name: /14:00/ }));
  await fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
  await waitFor(() =>
    expect(requestsOf(ACCEPT).map(({ body }) => body)).toEqual([{ appointment: '2026-07-09 14:00:00' }]),
  );
});

it('opens the request if the response does not contain the order', async () => {
  marketplace.mockResponse(ACCEPT, { body: { data: {} } });
  await open();
  await accept();
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      bookingId: potentialId,
      bookingType: 'potential',
    }),
  );
});

it.each([
  ['has expired', { status: 422, body: { error: 'Too late' } }, 1],
  ['can’t be accepted', { status: 500, body: { error: 'Out of order' } }, 0],
  ['can’t be accepted yet', { status: 429, body: { error: 'Too many requests' } }, 0],
])('shows the error if a proposal %s, even if another pro has accepted', async (_, answer, notices) => {
  marketplace.mockResponse(ACCEPT, answer);
  const order = { ...cleaningOrder, appointment: '2026-07-08 10:30:00' };
  marketplace.mockResponse(`GET /customer/potentials/${potentialId}/orders/next`, { body: { data: order } });
  marketplace.mockResponse(`GET /customer/orders/${order.public_id}`, { body: { data: order } });
  await open();
  await accept();
  expect(await screen.findByText(answer.body.error)).toBeVisible();
  expect(screen.queryAllByText("This proposal isn't available anymore")).toHaveLength(notices);
});

it('does not call a proposal expired that the customer refuses after a failed acceptance', async () => {
  marketplace.mockResponse(ACCEPT, { status: 500, body: { error: 'Out of order' } });
  marketplace.mockResponse('PUT /customer/counter_proposals/offer_1/refuse', {});
  await open();
  await accept();
  await screen.findByText('Out of order');
  await fireEvent.press(screen.getByRole('button', { name: /^Turn down/ }));
  await fireEvent.press(screen.getByRole('radio', { name: /more/ }));
  marketplace.mockResponse(`GET /customer/potentials/${potentialId}/counter_proposals`, {
    body: { data: [] },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(screen.queryByText('Karim')).toBeNull());
  expect(screen.queryByText("This proposal isn't available anymore")).toBeNull();
});

it('asks for other times if the customer of a cleaning wants to add some', async () => {
  await open('Proposed', proposal.appointments, 'cleaning');
  await fireEvent.press(await screen.findByRole('button', { name: /^Turn down/ }));
  await fireEvent.press(screen.getByRole('radio', { name: /availabilities/ }));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(modifyCleaningBooking).toHaveBeenCalledTimes(1);
});

it('requests no proposals after the end of the search', async () => {
  await open('No Pros');
  expect(screen.getByTestId('counter-proposals-fetched')).toBeOnTheScreen();
  expect(marketplace.requests.filter(({ path }) => path.endsWith('counter_proposals'))).toEqual([]);
});
