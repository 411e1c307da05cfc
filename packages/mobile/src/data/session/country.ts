import AsyncStorage from '@react-native-async-storage/async-storage';
import { isSupportedCountry, setCurrentCountry } from '@tolvik/common/country';
import { geolocation } from '@/data/http/geolocation';
import { USER_COUNTRY } from '@/data/storage/keys';

export const getUserCountry = () => AsyncStorage.getItem(USER_COUNTRY);

export const setUserCountry = async (code: string) => {
  if (!isSupportedCountry(code)) return;
  setCurrentCountry(code);
  await AsyncStorage.setItem(USER_COUNTRY, code);
};

const readStoredCountry = async () => {
  try {
    return await getUserCountry();
  } catch {
    // A locked or full store must not keep the app shut.
    return null;
  }
};

/** At launch: the country of the last customer, else the one that the phone is in. */
export const setCountry = async () => {
  const stored = await readStoredCountry();
  if (isSupportedCountry(stored)) return setCurrentCountry(stored);
  const { countryCode } = await geolocation.get();
  if (countryCode) setCurrentCountry(countryCode);
};
