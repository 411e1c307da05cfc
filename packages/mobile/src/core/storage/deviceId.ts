import AsyncStorage from '@react-native-async-storage/async-storage';
import { uuid } from 'expo';
import { UUID } from './keys';

/** Identifies this installation to the outside services. Created at the first launch. */
export const getStoredUuid = async () => {
  const stored = await AsyncStorage.getItem(UUID);
  if (stored) return stored;
  const created = uuid.v4();
  await AsyncStorage.setItem(UUID, created);
  return created;
};
