import { buildConfig } from '@/core/config/buildConfig';
import { isIOS, packageIdentifier } from '@/core/config/device';
import { browser } from '@/integrations/browser/browser';
import { tryOrReport } from '@/integrations/tryOrReport';

const APPLE_STORE_CUSTOMER_APP_URL = `https://apps.apple.com/app/id${buildConfig.APPLE_STORE_CUSTOMER_APP_ID}`;
const GOOGLE_PLAY_STORE_CUSTOMER_APP_URL = `https://play.google.com/store/apps/details?id=${packageIdentifier}`;

/** The store page of the app. On iOS, `withReview` opens its review form. */
const getCustomerStoreURL = (withReview = false) => {
  if (!isIOS()) return GOOGLE_PLAY_STORE_CUSTOMER_APP_URL;
  return APPLE_STORE_CUSTOMER_APP_URL + (withReview ? '?mt=8&action=write-review' : '');
};

export const openCustomerApplicationStore = (withReview = false) =>
  tryOrReport(() => browser.open(getCustomerStoreURL(withReview)));
