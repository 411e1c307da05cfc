import * as Device from 'expo-device';

/** Not part of `device.ts`, because browsers need a while to detect their model, and the launch does not use it. */
export const deviceModel = Device.modelName ?? '';
export const deviceName = Device.deviceName ?? '';
export const deviceOsVersion = Device.osVersion ?? '';
