import * as amplitude from '@amplitude/analytics-react-native';

export const analytics = {
  start: (apiKey: string) => {
    amplitude.init(apiKey);
  },
  getDeviceId: () => amplitude.getDeviceId(),
  setDeviceId: (id: string) => amplitude.setDeviceId(id),
  setUserId: (id: string) => amplitude.setUserId(id),
  /** Keeps the truthy values and removes the others from the customer's profile. */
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
  /** Forgets the customer and the device. */
  reset: () => amplitude.reset(),
};
