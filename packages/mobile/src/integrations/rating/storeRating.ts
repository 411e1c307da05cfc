import AsyncStorage from '@react-native-async-storage/async-storage';
import { RATING_REQUEST_DATA } from '@/core/storage/keys';
import { applicationRated } from '@/integrations/messenger/messengerEvents';
import { rating } from '@/integrations/rating/rating';
import { tryOrReport } from '@/integrations/tryOrReport';
import { openCustomerApplicationStore } from './storeLinks';

type RatingRequest = { orderId: string; rated: boolean };
type OrderReview = { order_id: string; tolvik_rate: number };

const BEST_RATE = 5;

/** The last order after which we asked for a store rating, and whether the customer rated. */
export const getRatingRequestItem = async (): Promise<RatingRequest | null> => {
  const stored = await AsyncStorage.getItem(RATING_REQUEST_DATA);
  return stored ? JSON.parse(stored) : null;
};

const setRatingRequestItem = (orderId: string, rated: boolean) =>
  AsyncStorage.setItem(RATING_REQUEST_DATA, JSON.stringify({ orderId, rated }));

export const setDefaultRatingRequestItem = (orderId: string) => setRatingRequestItem(orderId, false);

export const setRated = async () => {
  const request = await getRatingRequestItem();
  if (request) await setRatingRequestItem(request.orderId, true);
};

/** Only after the best possible review, once per order, and never again after the customer has rated the app. */
export const shouldRequestRating = async (review?: OrderReview | null) => {
  if (review?.tolvik_rate !== BEST_RATE) return false;
  const request = await getRatingRequestItem();
  return !request || (!request.rated && request.orderId !== review.order_id);
};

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
