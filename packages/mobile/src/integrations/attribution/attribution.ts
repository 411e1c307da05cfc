import appsFlyer from 'react-native-appsflyer';

const HASHED_WITH_SHA256 = 3;
/** Seconds that a new customer gets to answer the system's tracking question before the first report leaves. */
const WAIT_FOR_TRACKING_ANSWER = 10;

export const attribution = {
  start: async (keys: { devKey: string; appId: string }) => {
    await appsFlyer.initSdk({
      ...keys,
      isDebug: false,
      timeToWaitForATTUserAuthorization: WAIT_FOR_TRACKING_ANSWER,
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
