import * as StoreReview from 'expo-store-review';

export const rating = {
  /** Asks for a rating without leaving the app. False when the phone can't. */
  askInApp: async () => {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  },
};
