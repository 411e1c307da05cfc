/*
 * Brings the store to the point where a customer has started to change a booking, then renders the
 * step under test. The catalogue and the configuration are loaded first, then the booking and its
 * universe, and these fill the basket. Rendering comes last, so that the step finds a filled
 * basket. It uses the store of the current phone, which has to be open.
 */
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { universes } from '@/data/endpoints/universes';
import { actions } from '@/data/store/actions';
import { createPlainStack } from './createPlainStack';
import { openMainStack } from './openMainStack';
import { store } from './phone';

const { initializeModification, initializePrestationsModification } = actions.basket;

const Tabs = createPlainStack();
const BookingShow = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="BookingInfos">{() => <Text>About the booking</Text>}</Tabs.Screen>
    <Tabs.Screen name="BookingMessages">{() => <Text>Messages of the pro</Text>}</Tabs.Screen>
  </Tabs.Navigator>
);

type Change = {
  bookingId: string;
  bookingType: BookingType;
  mode: 'modification' | 'modifyPrestations';
  shouldUpdateAllOccurrences?: boolean;
};

/** Opens the last step of a booking change, before the customer has changed anything. */
export const openModification = async (
  lastStep: Record<string, ComponentType>,
  { bookingId, bookingType, mode, shouldUpdateAllOccurrences }: Change,
) => {
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  // Any type other than an order is looked up among the potentials.
  const { data } = await (bookingType === 'order' ? orders.get(bookingId) : potentials.get(bookingId));
  const booking: Booking = bookingMapper(data);
  // Asks for the universe as of now, not as of the day of the booking.
  const universe = await universes.getAtDate({ reference: booking.universe, date: localDateTime() });
  // This mode does not use shouldUpdateAllOccurrences. The other one is awaited, so that the
  // basket is ready before the screens are drawn.
  if (mode === 'modifyPrestations') store.dispatch(initializePrestationsModification(booking, universe));
  else await store.dispatch(initializeModification({ booking, universe, shouldUpdateAllOccurrences }));
  // The last key of lastStep is the screen that opens. BookingShow comes first, so it is only
  // there to be navigated to.
  await openMainStack(store, { BookingShow, ...lastStep });
};
