/*
 * Checks that prices cached for one place or day disappear as soon as the country, zone or day
 * changes. Each case loads prices for `PARIS`, changes one field, and expects no data while the
 * new request is pending. A query key that lacked the changed field would still find the old
 * prices and fail its case.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { setCurrentCountry } from '@tolvik/common/country';
import { closePhone, marketplace, openPhone } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { useFetchCleaningPrestations, useGetCleaningPrestationOptionsQuery } from './cleaningPrestations';
import { useUniverseOfBooking } from './universeAtDate';

beforeEach(openPhone);
afterEach(closePhone);

const PARIS = { country: 'FR', zone: 1, day: '2026-07-07' };
const LONDON = { country: 'GB' };

const useServices = ({ zone }: typeof PARIS) =>
  useFetchCleaningPrestations({ universeReference: 'cleaning', zone }).cleaningPrestations;
const useOptions = ({ zone }: typeof PARIS) =>
  useGetCleaningPrestationOptionsQuery({
    universeReference: 'cleaning',
    zone,
    prestationReference: 'spot_house_cleaning',
  }).cleaningPrestationOptions;
/**
 * The day reaches the query as the creation date of the booking.
 */
const useHaircuts = ({ day }: typeof PARIS) =>
  useUniverseOfBooking({ ...haircutPotential, created_at: day }).data;

it.each<[string, string, (place: typeof PARIS) => unknown, Partial<typeof PARIS>]>([
  ['cleanings in another country', '/customer/prestations', useServices, LONDON],
  ['cleanings in another zone', '/customer/prestations', useServices, { zone: 2 }],
  ['options in another country', '/customer/options', useOptions, LONDON],
  ['options in another zone', '/customer/options', useOptions, { zone: 2 }],
  ['haircuts in another country', '/universes/:reference/at/:date', useHaircuts, LONDON],
  ['haircuts on another day', '/universes/:reference/at/:date', useHaircuts, { day: '2026-07-08' }],
])('does not show the cached prices of %s', async (_, path, usePrices, change) => {
  const { result, rerender } = await renderHook(usePrices, { ...withProviders(), initialProps: PARIS });
  await waitFor(() => expect(result.current).toBeDefined());
  // Held back so that the new prices can't arrive before the last check, which expects
  // `undefined`.
  marketplace.holdResponse(`GET ${path}`);
  const place = { ...PARIS, ...change };
  // Must come before the rerender, because the cleaning hooks read the country while they render
  // to build their key.
  setCurrentCountry(place.country);
  await rerender(place);
  expect(result.current).toBeUndefined();
});
