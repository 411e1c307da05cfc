import AsyncStorage from '@react-native-async-storage/async-storage';

/** Runs the step unless it ran before on this installation. Gives whether it ran now. */
export const oncePerInstall = async (key: string, step: () => unknown) => {
  if (await AsyncStorage.getItem(key)) return false;
  step();
  await AsyncStorage.setItem(key, 'true');
  return true;
};
