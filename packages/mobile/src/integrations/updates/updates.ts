import * as Updates from 'expo-updates';

/** New versions of the app's code that arrive over the air. A build runs them only when they are signed. */
export const updates = {
  /** Looks for an update and fetches it. True once one waits to be installed. */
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
