import AsyncStorage from '@react-native-async-storage/async-storage';
import { uuid } from 'expo';
import { UUID } from './keys';

/** Names this phone to the outside services; made on the first launch and kept for ever. */
export const getStoredUuid = async () => {
  const stored = await AsyncStorage.getItem(UUID);
  if (stored) return stored;
  const created = uuid.v4();
  await AsyncStorage.setItem(UUID, created);
  return created;
};
