import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Membership } from '@tolvik/common/user';
import { createStore } from '@/data/store/store';
import { hasOrWantsMembership } from './membership';

const changing = (booking: object): Partial<BasketState> => ({
  mode: 'modifyAppointment',
  bookingToModify: { ...INITIAL_BASKET.bookingToModify, current: booking },
});
const bookedAsMember = { ...haircutPotential, has_membership: true };
const bookedWithout = { ...haircutPotential, has_membership: false };

it.each<[string, boolean, Membership['origin'] | null, Partial<BasketState>]>([
  ['nobody in the club', false, null, {}],
  ['a subscriber', true, 'paid', {}],
  ['a member by a recurring cleaning', true, 'recurrent', {}],
  ['someone who asks for it', true, null, { isMembershipRequested: true }],
  ['a subscriber who changes a booking made before', false, 'paid', changing(bookedWithout)],
  ['a former member who changes a booking', true, null, changing(bookedAsMember)],
  ['a subscriber whose booking is still on its way', true, 'paid', changing({})],
  ['a new request after a change', false, null, { ...changing(bookedAsMember), mode: 'creation' }],
])('applies member prices to %s: %s', (_, expected, origin, basket) => {
  const store = createStore();
  const user = { email: 'camille@tolvik.test', membership: origin && { origin, status: 'requested' } };
  store.dispatch({ type: 'USER_FETCH_SUCCESS', payload: user });
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  expect(hasOrWantsMembership(store.getState())).toBe(expected);
});
