import AsyncStorage from '@react-native-async-storage/async-storage';
import { isSupportedCountry, setCurrentCountry } from '@tolvik/common/country';
import { USER_COUNTRY } from '@/core/storage/keys';
import { geolocation } from '@/integrations/geolocation/geolocation';
import { tryOrReport } from '@/integrations/tryOrReport';

/** The app starts in this country from the next launch on. */
export const storeCountry = async (code: string) => {
  if (isSupportedCountry(code)) await AsyncStorage.setItem(USER_COUNTRY, code);
};

/** The country of the last customer, or the country where the phone is. */
const chooseCountry = async () => {
  // The app must also start if the storage can't be read.
  const stored = await tryOrReport(() => AsyncStorage.getItem(USER_COUNTRY));
  if (isSupportedCountry(stored)) return setCurrentCountry(stored);
  const { countryCode } = await geolocation.get();
  if (countryCode) setCurrentCountry(countryCode);
};

let preloadedChoice: Promise<void> | undefined;

/** Starts the lookup before the first render, so that the launch has to wait less for it. */
export const preloadCountry = () => {
  preloadedChoice = chooseCountry();
};

/** Uses the preloaded choice once. A retry of the launch looks the country up again. */
export const setCountry = () => {
  const choice = preloadedChoice ?? chooseCountry();
  preloadedChoice = undefined;
  return choice;
};
