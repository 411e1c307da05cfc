import { applicationRated } from '@/integrations/messenger/messengerEvents';
import { rating } from '@/integrations/rating/rating';
import { tryOrReport } from '@/integrations/tryOrReport';
import { setRated } from './ratingRequest';
import { openCustomerApplicationStore } from './storeLinks';

export const openApplicationStoreForRating = () => {
  applicationRated();
  openCustomerApplicationStore(true);
};

/** Asks for a rating without leaving the app. Calls `fallback` if the phone does not support that. */
export const openInAppIOSRatingModal = async (fallback: () => void) => {
  const hasAsked = await tryOrReport(rating.askInApp);
  if (!hasAsked) return fallback();
  applicationRated();
  await tryOrReport(setRated);
};
