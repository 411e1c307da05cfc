import * as amplitude from '@amplitude/analytics-react-native';

export const analytics = {
  start: (apiKey: string) => {
    amplitude.init(apiKey);
  },
  getDeviceId: () => amplitude.getDeviceId(),
  setDeviceId: (id: string) => amplitude.setDeviceId(id),
  setUserId: (id: string) => amplitude.setUserId(id),
  /** Sets the truthy properties in the customer's profile, and deletes the others from it. */
  setUserProperties: (properties: Record<string, string | number | boolean | null | undefined>) => {
    const change = new amplitude.Identify();
    for (const [name, value] of Object.entries(properties))
      if (value) change.set(name, value);
      else change.unset(name);
    amplitude.identify(change);
  },
  track: (eventType: string, properties: Record<string, unknown>) => {
    amplitude.track(eventType, properties);
  },
  /** Clears the user id and the device id. */
  reset: () => amplitude.reset(),
};
