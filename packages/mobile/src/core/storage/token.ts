import AsyncStorage from '@react-native-async-storage/async-storage';
import { secureStore } from '@/core/storage/secureStore';
import { TOLVIK_TOKEN, UUID } from './keys';

export const storeToken = (token: string) => secureStore.setItem(TOLVIK_TOKEN, token);
export const readStoredToken = () => secureStore.getItem(TOLVIK_TOKEN);
export const removeStoredToken = () => secureStore.removeItem(TOLVIK_TOKEN);

/** A new installation must not open the session of an earlier one, possibly of another person. */
export const deleteTokenOfPreviousInstall = async () => {
  if (!secureStore.survivesUninstall) return;
  const isFreshInstall = !(await AsyncStorage.getItem(UUID));
  if (isFreshInstall) await removeStoredToken();
};
