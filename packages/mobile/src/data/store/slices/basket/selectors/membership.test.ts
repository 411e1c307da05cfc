import type { BasketState } from '@tolvik/common/bookings/basketState';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { INITIAL_BASKET } from '@tolvik/common/bookings/initialBasket';
import type { Membership } from '@tolvik/common/user';
import { createStore } from '@/data/store/store';
import { hasOrWantsMembership } from './membership';

const changing = (booking: object): Partial<BasketState> => ({
  mode: 'modifyAppointment',
  bookingToModify: { ...INITIAL_BASKET.bookingToModify, current: booking },
});
const bookedAsMember = { ...haircutPotential, has_membership: true };
const bookedWithout = { ...haircutPotential, has_membership: false };

it.each<[string, Membership['origin'] | null, Partial<BasketState>, boolean]>([
  ['nobody in the club', null, {}, false],
  ['a subscriber', 'paid', {}, true],
  ['a member by a recurring cleaning', 'recurrent', {}, true],
  ['someone who asks for it', null, { isMembershipRequested: true }, true],
  ['a subscriber who changes a booking made before', 'paid', changing(bookedWithout), false],
  ['a former member who changes a booking', null, changing(bookedAsMember), true],
  ['a subscriber whose booking is still on its way', 'paid', changing({}), true],
  ['a new request after a change', null, { ...changing(bookedAsMember), mode: 'creation' }, false],
])('applies member prices or not to %s', (_, origin, basket, expected) => {
  const store = createStore();
  const user = { email: 'camille@tolvik.test', membership: origin && { origin, status: 'requested' } };
  store.dispatch({ type: 'USER_FETCH_SUCCESS', payload: user });
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  expect(hasOrWantsMembership(store.getState())).toBe(expected);
});
