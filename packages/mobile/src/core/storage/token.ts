import AsyncStorage from '@react-native-async-storage/async-storage';
import { secureStore } from '@/core/storage/secureStore';
import { TOLVIK_TOKEN, UUID } from './keys';

export const storeToken = (token: string) => secureStore.setItem(TOLVIK_TOKEN, token);

export const removeStoredToken = async () => {
  await Promise.all([secureStore.removeItem(TOLVIK_TOKEN), AsyncStorage.removeItem(TOLVIK_TOKEN)]);
};

/** Earlier versions stored the token unencrypted. */
const migrateToken = async () => {
  const token = await AsyncStorage.getItem(TOLVIK_TOKEN);
  if (!token) return null;
  try {
    await secureStore.setItem(TOLVIK_TOKEN, token);
    await AsyncStorage.removeItem(TOLVIK_TOKEN);
  } catch {
    // The token can still be used. The next launch tries again to move it.
  }
  return token;
};

export const readStoredToken = async () => (await secureStore.getItem(TOLVIK_TOKEN)) || migrateToken();

/** A new installation must not open the session of an earlier one, possibly of another person. */
export const deleteTokenOfPreviousInstall = async () => {
  if (!secureStore.survivesUninstall) return;
  const isFreshInstall = !(await AsyncStorage.getItem(UUID));
  if (isFreshInstall) await secureStore.removeItem(TOLVIK_TOKEN);
};
