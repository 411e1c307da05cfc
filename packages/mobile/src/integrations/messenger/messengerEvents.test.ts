import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { bookingCancelled, bookingCreated, connected, paymentPage } from './messengerEvents';

const listCalls = () => standIns.calls.map(({ operation, args }) => [operation, ...args]);

beforeEach(resetStandIns);

it('names recurring childcare in the creation event, but not in the cancellation event', () => {
  const childcare = {
    ...haircutPotential,
    universe: 'childcare' as const,
    prestations: [[RECURRING_CHILDCARE]],
  };
  bookingCreated(childcare);
  bookingCancelled(childcare);
  expect(listCalls().map(([, name]) => name)).toEqual([
    'booking_created_childcare_recurring',
    'booking_created_all',
    'booking_cancelled_childcare_spot',
  ]);
});

it('tells our support who signed in and which universe they visited last', () => {
  connected({ first_name: 'Camille', last_name: 'Roux' }, 'push-1', false);
  paymentPage('sports_coaching', false);
  expect(listCalls()).toEqual([
    [
      'logEvent',
      'connected',
      { name: 'Camille Roux', oneSignalUserId: 'push-1', notificationsEnabled: 'false' },
    ],
    ['logEvent', 'payment_page_sports_coaching', {}],
    ['updateUser', { customAttributes: { last_visited_universe: 'sports_coaching' } }],
  ]);
});
