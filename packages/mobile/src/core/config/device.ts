import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform } from 'react-native';

const NOTCHED_PHONE_LENGTHS = [812, 844, 896, 926];
const SMALL_DEVICE_LENGTH = 320;

export const isAndroid = () => Platform.OS === 'android';
export const isIOS = () => Platform.OS === 'ios';

export const isIphoneX = () => {
  const { height, width } = Dimensions.get('window');
  const isPhone = Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV;
  return isPhone && [height, width].some((length) => NOTCHED_PHONE_LENGTHS.includes(length));
};

export const isSmallDevice = () => {
  const { height, width } = Dimensions.get('window');
  return Math.min(height, width) <= SMALL_DEVICE_LENGTH;
};

/** The version that customers see in the store. */
export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
const storeBuildNumber = Application.nativeBuildVersion ?? '1';

export const packageIdentifier = Application.applicationId ?? '';

export const userAgent = (agent: string) =>
  `${agent}/${appVersion} (${isIOS() ? 'iOS' : 'Android'}, Build ${storeBuildNumber})`;
