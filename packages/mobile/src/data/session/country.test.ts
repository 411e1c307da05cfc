import AsyncStorage from '@react-native-async-storage/async-storage';
import { getCurrentCountry, setCurrentCountry } from '@tolvik/common/country';
import { setIpApiKey } from '@/integrations/geolocation/geolocation';
import { preloadCountry, setCountry, setUserCountry } from './country';

const answer = (json: () => Promise<unknown>) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ json } as Response);

beforeEach(async () => {
  await AsyncStorage.clear();
  setCurrentCountry('FR');
  setIpApiKey('key');
});
afterEach(() => jest.useRealTimers());

it.each([
  ['the country of the last customer', 'GB', 'FR', 'GB'],
  ['where the phone is, for a newcomer', null, 'GB', 'GB'],
  ['where the phone is, when another country was stored', 'DE', 'GB', 'GB'],
  ['France, when the phone is where we are not', null, 'BE', 'FR'],
])('begins with %s', async (_, stored, countryCode, expected) => {
  if (stored) await AsyncStorage.setItem('USER-COUNTRY', stored);
  answer(async () => ({ countryCode }));
  await setCountry();
  expect(getCurrentCountry()).toBe(expected);
});

it('goes on after five seconds when the answer stops half-way', async () => {
  jest.useFakeTimers();
  answer(() => new Promise(() => {}));
  const choice = setCountry();
  await jest.advanceTimersByTimeAsync(5000);
  await choice;
  expect(getCurrentCountry()).toBe('FR');
});

it('asks once when it was asked ahead, and again when the launch is tried again', async () => {
  const fetch = answer(async () => ({ countryCode: 'GB' }));
  fetch.mockClear();
  preloadCountry();
  await setCountry();
  expect(fetch).toHaveBeenCalledTimes(1);
  await setCountry();
  expect(fetch).toHaveBeenCalledTimes(2);
});

it('stores no country that we do not serve', async () => {
  await setUserCountry('DE');
  expect(await AsyncStorage.getItem('USER-COUNTRY')).toBeNull();
});
