/*
 * Checks that the button for the cleaning guide depends on the country of the order, although the
 * link is given in both cases.
 */
import { screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import type { Country } from '@tolvik/common/country';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { Order } from './Order';

beforeEach(openPhone);
afterEach(closePhone);

/**
 * Each case sets this before the screen opens, because the component below takes no props and
 * reads the variable when it renders.
 */
let booking = cleaningOrder;
const BookingStatusDetails = () => <Order booking={booking} cleaningGuideLink="https://tolvik.test/guide" />;

it.each<[Country, number]>([
  ['FR', 1],
  ['GB', 0],
])('offers the French cleaning guide only in France (%s: %i)', async (country_code, count) => {
  booking = { ...cleaningOrder, country_code };
  await openMainStack(store, { BookingStatusDetails });
  // `queryAllByRole` returns an empty array if nothing matches, so the same line can expect 0
  // buttons.
  expect(screen.queryAllByRole('button', { name: 'Download the info document' })).toHaveLength(count);
});
