import AsyncStorage from '@react-native-async-storage/async-storage';
import { resetStandIns, standIns } from '@/integrations/standIns';
import {
  getRatingRequestItem,
  openApplicationStoreForRating,
  openInAppIOSRatingModal,
  setDefaultRatingRequestItem,
  shouldRequestRating,
} from './storeRating';

const review = { order_id: 'order_1', tolvik_rate: 5 };

beforeEach(async () => {
  resetStandIns();
  await AsyncStorage.clear();
});

it('asks only after the best review, once per order, and never after the customer has rated', async () => {
  await expect(shouldRequestRating({ ...review, tolvik_rate: 4 })).resolves.toBe(false);
  await expect(shouldRequestRating(review)).resolves.toBe(true);

  await setDefaultRatingRequestItem('order_1');
  await expect(shouldRequestRating(review)).resolves.toBe(false);
  await expect(shouldRequestRating({ ...review, order_id: 'order_2' })).resolves.toBe(true);

  const fallback = jest.fn();
  await openInAppIOSRatingModal(fallback);
  await expect(getRatingRequestItem()).resolves.toEqual({ orderId: 'order_1', rated: true });
  await expect(shouldRequestRating({ ...review, order_id: 'order_2' })).resolves.toBe(false);
  expect(fallback).not.toHaveBeenCalled();
});

it('calls the fallback when the phone can not ask inside the app', async () => {
  standIns.fail('rating');
  const fallback = jest.fn();
  await openInAppIOSRatingModal(fallback);
  expect(fallback).toHaveBeenCalledTimes(1);
  await expect(getRatingRequestItem()).resolves.toBeNull();
});

it('opens the review form of the store', () => {
  openApplicationStoreForRating();
  expect(standIns.calls.map(({ args }) => args[0])).toEqual([
    'noted',
    'https://apps.apple.com/app/id1?mt=8&action=write-review',
  ]);
});
