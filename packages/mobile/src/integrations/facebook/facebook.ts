import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';

type EventParams = Record<string, unknown>;

/** The SDK drops events whose parameters are neither texts nor numbers, so other values are converted to JSON. */
const flatten = (params: EventParams) =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [
        name,
        typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value),
      ]),
  );

export const facebook = {
  logEvent: (name: string, params: EventParams, valueToSum?: number) =>
    valueToSum === undefined
      ? AppEventsLogger.logEvent(name, flatten(params))
      : AppEventsLogger.logEvent(name, valueToSum, flatten(params)),
  logPurchase: (amount: number, currency: string, params: EventParams) =>
    AppEventsLogger.logPurchase(amount, currency, flatten(params)),
  isAdvertiserTrackingEnabled: () => Settings.getAdvertiserTrackingEnabled(),
  setAdvertiserTrackingEnabled: async (enabled: boolean) => {
    await Settings.setAdvertiserTrackingEnabled(enabled);
  },
};
