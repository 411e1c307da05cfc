import { getI18nLocale } from '@tolvik/common/texts/translate';
import { Platform } from 'react-native';
import { appVersion, isIOS, packageIdentifier } from '@/core/config/device';
import { deviceModel } from '@/core/config/deviceModel';
import { facebook } from '@/integrations/facebook/facebook';
import { tryOrReport } from '@/integrations/tryOrReport';

const FB_INIT_CHECKOUT = 'fb_mobile_initiated_checkout';
const FB_ADD_TO_CART = 'fb_mobile_add_to_cart';

type FacebookEvent = { name: string; valueToSum?: number; params: Record<string, unknown> };

/** Empty values for the screen size, carrier, storage and time zone, which we don't share. */
const NOT_SHARED = Array<string>(9).fill('');

/** Facebook defines the order of these values. */
const describePhone = () => [
  isIOS() ? 'i2' : 'a2',
  packageIdentifier,
  appVersion,
  appVersion,
  String(Platform.Version ?? ''),
  deviceModel,
  getI18nLocale(),
  ...NOT_SHARED,
];

export const getFacebookRequiredParams = async () => ({
  app_data: {
    extinfo: describePhone(),
    advertiser_tracking_enabled: (await facebook.isAdvertiserTrackingEnabled()) ? 1 : 0,
    application_tracking_enabled: 1,
  },
});

export const logFacebookEvent = ({ name, valueToSum, params }: FacebookEvent) =>
  tryOrReport(async () => {
    const required = await getFacebookRequiredParams();
    facebook.logEvent(name, { ...params, ...required }, valueToSum);
  });

export const addedToCart = (universeReference: string) =>
  logFacebookEvent({ name: FB_ADD_TO_CART, params: { Contents: universeReference } });

export const initiateCheckout = (universeReference: string) =>
  logFacebookEvent({ name: FB_INIT_CHECKOUT, params: { Contents: universeReference } });
