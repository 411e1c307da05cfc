/*
 * Chooses a prompt once a user is known, and returns both modal objects to the caller. The push
 * check comes first, and the rating check runs only if that one declines and the user has a last
 * review. A ref that outlives each run of the effect keeps the choice from being made twice.
 */
import { useEffect, useRef } from 'react';
import { isIOS } from '@/core/config/device';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { shouldRequestPermission } from '@/integrations/push/pushService';
import {
  openInAppIOSRatingModal,
  setDefaultRatingRequestItem,
  shouldRequestRating,
} from '@/integrations/rating/storeRating';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useModalObject } from '@/ui/modals/useModalObject';

/** Opens at most one prompt after the home screen mounts: for push notifications, or else for a rating. */
export const usePrompts = () => {
  const user = useAppSelector(getCurrentUser);
  const pushPrompt = useModalObject();
  const ratingPrompt = useModalObject();
  const isPending = useRef(true);
  const { open: askForPushes } = pushPrompt;
  const { open: askForRating } = ratingPrompt;

  useEffect(() => {
    if (!user || !isPending.current) return;
    // Set before the first `await`, so that a new `user` object arriving during the checks cannot
    // start a second round.
    isPending.current = false;
    const review = user.last_order_review;
    tryOrReport(async () => {
      if (await shouldRequestPermission()) return askForPushes();
      if (!review || !(await shouldRequestRating(review))) return;
      tryOrReport(() => setDefaultRatingRequestItem(review.order_id));
      if (isIOS()) await openInAppIOSRatingModal(askForRating);
      else askForRating();
    });
  }, [user, askForPushes, askForRating]);

  return { pushPrompt, ratingPrompt };
};
