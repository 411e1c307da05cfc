import AsyncStorage from '@react-native-async-storage/async-storage';

/** Runs the callback once per installation. Returns whether it ran this time. */
export const oncePerInstall = async (key: string, callback: () => unknown) => {
  if (await AsyncStorage.getItem(key)) return false;
  callback();
  await AsyncStorage.setItem(key, 'true');
  return true;
};
