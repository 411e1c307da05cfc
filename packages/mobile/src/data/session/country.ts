import AsyncStorage from '@react-native-async-storage/async-storage';
import { isSupportedCountry, setCurrentCountry } from '@tolvik/common/country';
import { USER_COUNTRY } from '@/data/storage/keys';
import { geolocation } from '@/integrations/geolocation/geolocation';
import { tryOrReport } from '@/integrations/tryOrReport';

export const getUserCountry = () => AsyncStorage.getItem(USER_COUNTRY);

export const setUserCountry = async (code: string) => {
  if (!isSupportedCountry(code)) return;
  setCurrentCountry(code);
  await AsyncStorage.setItem(USER_COUNTRY, code);
};

/** The country of the last customer, else the one that the phone is in. */
const chooseCountry = async () => {
  // A locked or full store must not keep the app shut.
  const stored = await tryOrReport(getUserCountry);
  if (isSupportedCountry(stored)) return setCurrentCountry(stored);
  const { countryCode } = await geolocation.get();
  if (countryCode) setCurrentCountry(countryCode);
};

let choiceAhead: Promise<void> | undefined;

/** Asks where the phone is while the app is still being drawn: the launch then finds the answer there. */
export const preloadCountry = () => {
  choiceAhead = chooseCountry();
};

/** A launch that is tried again chooses anew. */
export const setCountry = () => {
  const choice = choiceAhead ?? chooseCountry();
  choiceAhead = undefined;
  return choice;
};
