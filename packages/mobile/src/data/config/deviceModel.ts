import * as Device from 'expo-device';

/** Apart from what every start needs: browsers take a while to recognise themselves. */
export const deviceModel = Device.modelName ?? '';
export const deviceName = Device.deviceName ?? '';
export const deviceOsVersion = Device.osVersion ?? '';
