import * as StoreReview from 'expo-store-review';

export const rating = {
  /** Asks for a rating without leaving the app. Returns false if the phone does not support it. */
  askInApp: async () => {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  },
};
