import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Membership } from '@tolvik/common/user';
import { createStore } from '@/data/store/store';
import { hasOrWantsMembership } from './membership';

const whileModifying = (booking: Booking | null): Partial<BasketState> => ({
  mode: 'modifyAppointment',
  bookingToModify: { ...INITIAL_BASKET.bookingToModify, current: booking },
});
const bookedAsMember = { ...haircutPotential, has_membership: true };
const bookedAsNonMember = { ...haircutPotential, has_membership: false };

it.each<[string, boolean, Membership['origin'] | null, Partial<BasketState>]>([
  ['a customer outside the club', false, null, {}],
  ['a subscriber', true, 'paid', {}],
  ['a member through a recurring cleaning', true, 'recurrent', {}],
  ['a customer who requests the membership', true, null, { isMembershipRequested: true }],
  [
    'a subscriber who changes a booking from before the subscription',
    false,
    'paid',
    whileModifying(bookedAsNonMember),
  ],
  ['a former member who changes a booking', true, null, whileModifying(bookedAsMember)],
  ['a subscriber whose booking is still loading', true, 'paid', whileModifying(null)],
  [
    'a new booking after a modification',
    false,
    null,
    { ...whileModifying(bookedAsMember), mode: 'creation' },
  ],
])('applies member prices to %s: %s', (_, expected, origin, basket) => {
  const store = createStore();
  const user = { email: 'camille@tolvik.test', membership: origin && { origin, status: 'requested' } };
  store.dispatch({ type: 'USER_FETCH_SUCCESS', payload: user });
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  expect(hasOrWantsMembership(store.getState())).toBe(expected);
});
