/*
 * Checks which questions appear, and in which order, by stage, universe and country. Each row of
 * the table changes some fields of a fixture and gives the expected keys as one string.
 */
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { setCurrentCountry } from '@tolvik/common/country';
import { getBookingFaqQuestions } from './getBookingFaqQuestions';

jest.mock('@tolvik/common/texts/translate', () => ({
  ...jest.requireActual('@tolvik/common/texts/translate'),
  // A key such as `.tip.title` becomes `tip`, so the table compares keys and doesn't depend on the
  // wording.
  translate: () => (key: string) => key.split('.')[1],
}));

const SEARCH = 'autopilot no_pro when_confirmed when_payment';

it.each<[Partial<Booking>, string]>([
  [{ universe: 'cleaning', stage: 'Received' }, `${SEARCH} itc communicate_potential`],
  [{ universe: 'cleaning', stage: 'No Pros' }, `${SEARCH} itc communicate_potential`],
  [{ universe: 'cleaning', stage: 'Proposed', country_code: 'GB' }, `${SEARCH} communicate_potential`],
  [{ universe: 'massage', stage: 'Received' }, `${SEARCH} communicate_potential`],
  [
    { universe: 'cleaning', stage: 'Accepted' },
    'communicate_order when_payment itc dissatisfied tip_itc cleaning_changed',
  ],
  [
    { universe: 'beauty', stage: 'Accepted' },
    'communicate_order when_payment dissatisfied tip wellness_changed',
  ],
  [{ universe: 'childcare', stage: 'Done' }, 'when_payment no_show dissatisfied tip_itc where_invoice'],
  [{ stage: 'Cancelled' }, ''],
  [{ stage: 'Pro Cancellation' }, ''],
])('returns the questions for %j in the country of the booking', (change, questions) => {
  // The app is in GB while the bookings are in FR unless a row says otherwise. If the app's
  // country were used, `itc` would be missing from the first row.
  setCurrentCountry('GB');
  const record = change.stage === 'Accepted' || change.stage === 'Done' ? cleaningOrder : haircutPotential;
  // `change` comes last so that a row can also override the country.
  const booking = { ...record, country_code: 'FR', ...change } as Booking;
  expect(
    getBookingFaqQuestions(booking)
      .map(({ title }) => title)
      .join(' '),
  ).toBe(questions);
});
