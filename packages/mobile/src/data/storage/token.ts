import AsyncStorage from '@react-native-async-storage/async-storage';
import { secureStore } from '@/data/storage/secureStore';
import { TOLVIK_TOKEN, UUID } from './keys';

export const storeToken = (token: string) => secureStore.setItem(TOLVIK_TOKEN, token);

export const removeStoredToken = async () => {
  await Promise.all([secureStore.removeItem(TOLVIK_TOKEN), AsyncStorage.removeItem(TOLVIK_TOKEN)]);
};

/** Earlier versions kept the token in the open storage. */
const moveFromOpenStorage = async () => {
  const token = await AsyncStorage.getItem(TOLVIK_TOKEN);
  if (!token) return null;
  try {
    await secureStore.setItem(TOLVIK_TOKEN, token);
    await AsyncStorage.removeItem(TOLVIK_TOKEN);
  } catch {
    // The customer stays signed in all the same, and the next launch tries again.
  }
  return token;
};

export const readStoredToken = async () => (await secureStore.getItem(TOLVIK_TOKEN)) || moveFromOpenStorage();

/** A fresh install must not open the session of whoever had the phone. */
export const deleteTokenOfPreviousInstall = async () => {
  if (!secureStore.survivesUninstall) return;
  const isFreshInstall = !(await AsyncStorage.getItem(UUID));
  if (isFreshInstall) await secureStore.removeItem(TOLVIK_TOKEN);
};
