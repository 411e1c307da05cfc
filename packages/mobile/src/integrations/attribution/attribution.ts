import appsFlyer from 'react-native-appsflyer';

const HASHED_WITH_SHA256 = 3;
/**
 * Before it sends the first event, the SDK waits this many seconds for the customer's answer to the tracking dialog.
 */
const TRACKING_DIALOG_TIMEOUT = 10;

export const attribution = {
  start: async (keys: { devKey: string; appId: string }) => {
    await appsFlyer.initSdk({
      ...keys,
      isDebug: false,
      timeToWaitForATTUserAuthorization: TRACKING_DIALOG_TIMEOUT,
      onInstallConversionDataListener: true,
    });
  },
  logEvent: async (name: string, values: object) => {
    await appsFlyer.logEvent(name, values);
  },
  setUserEmails: (emails: string[]) =>
    appsFlyer.setUserEmails(
      { emails, emailsCryptType: HASHED_WITH_SHA256 },
      () => {},
      () => {},
    ),
};
