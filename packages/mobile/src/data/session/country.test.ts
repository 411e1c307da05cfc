/*
 * Checks how the country is chosen at launch: a supported stored country comes first, then the one
 * from the lookup, then France. Each test starts with empty storage and the current country set to
 * FR, and answers the lookup through a mocked `fetch`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getCurrentCountry, setCurrentCountry } from '@tolvik/common/country';
import { setIpApiKey } from '@/integrations/geolocation/geolocation';
import { preloadCountry, setCountry, storeCountry } from './country';

const mockLookup = (json: () => Promise<unknown>) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ json } as Response);

beforeEach(async () => {
  await AsyncStorage.clear();
  setCurrentCountry('FR');
  setIpApiKey('key');
});
afterEach(() => jest.useRealTimers());

// After the title come the stored country, the one from the lookup and the expected one. With 'DE'
// stored, the lookup's 'GB' wins.
it.each([
  ['the country of the last customer', 'GB', 'FR', 'GB'],
  ['the country where the phone is, without an earlier customer', null, 'GB', 'GB'],
  ['the country where the phone is, if the stored one is not supported', 'DE', 'GB', 'GB'],
  ['France, if the phone is in a country that is not supported', null, 'BE', 'FR'],
])('starts with %s', async (_, stored, countryCode, expected) => {
  if (stored) await AsyncStorage.setItem('USER-COUNTRY', stored);
  mockLookup(async () => ({ countryCode }));
  await setCountry();
  expect(getCurrentCountry()).toBe(expected);
});

it('gives up the lookup after five seconds when the response stops half-way', async () => {
  jest.useFakeTimers();
  // The response arrives but its body never does, so the time limit must also cover reading the
  // JSON.
  mockLookup(() => new Promise(() => {}));
  // Not awaited yet, because it can't finish until the fake clock has moved.
  const choice = setCountry();
  await jest.advanceTimersByTimeAsync(5000);
  await choice;
  expect(getCurrentCountry()).toBe('FR');
});

it('uses the preloaded country once, and looks it up again when the launch is retried', async () => {
  const fetch = mockLookup(async () => ({ countryCode: 'GB' }));
  // Spying again on a mocked `fetch` returns the same spy, which may still hold calls from earlier
  // tests.
  fetch.mockClear();
  preloadCountry();
  await setCountry();
  expect(fetch).toHaveBeenCalledTimes(1);
  // The first call has used up the preloaded lookup, so this one must fetch again.
  await setCountry();
  expect(fetch).toHaveBeenCalledTimes(2);
});

it('does not store a country that is not supported', async () => {
  await storeCountry('DE');
  expect(await AsyncStorage.getItem('USER-COUNTRY')).toBeNull();
});
