import * as Device from 'expo-device';

/** Kept out of `device.ts`, which the launch loads: browsers need a while to detect their model. */
export const deviceModel = Device.modelName ?? '';
export const deviceOsVersion = Device.osVersion ?? '';
