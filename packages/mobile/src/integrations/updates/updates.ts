import * as Updates from 'expo-updates';

/** Over-the-air updates of the app's code. The app only accepts signed updates. */
export const updates = {
  /** Downloads the latest update. Returns whether there is one to install. */
  fetch: async () => {
    if (!Updates.isEnabled) return false;
    const found = await Updates.checkForUpdateAsync();
    if (!found.isAvailable && !found.isRollBackToEmbedded) return false;
    const fetched = await Updates.fetchUpdateAsync();
    return fetched.isNew || fetched.isRollBackToEmbedded;
  },
  /** Restarts the app with the update. */
  install: () => Updates.reloadAsync(),
};
