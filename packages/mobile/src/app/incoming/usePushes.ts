import { useEffect, useEffectEvent, useRef } from 'react';
import { refreshAnswers } from '@/data/queries/refreshAnswers';
import { type PushNotification, push } from '@/integrations/push/push';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { openDestination } from './destinations';
import { readPush } from './readPush';

type PushOptions = { isSignedIn: boolean; hasLaunched: boolean };

/** A push refreshes what it is about while the app is open; a tap on it opens the matching screen. */
export const usePushes = ({ isSignedIn, hasLaunched }: PushOptions) => {
  const canOpen = isSignedIn && hasLaunched;
  /** The last tap that came too early, such as the one that opened the app. */
  const waitingTap = useRef<PushNotification>(undefined);

  const onShown = useEffectEvent((notification: PushNotification) => {
    if (!isSignedIn || !notification.additionalData) return;
    notifyOneSignalReceiveHandlers(notification);
    const { refreshes, booking } = readPush(notification.additionalData);
    refreshAnswers(refreshes, booking);
  });

  const onTapped = useEffectEvent((notification: PushNotification) => {
    waitingTap.current = canOpen ? undefined : notification;
    if (!canOpen || !notification.additionalData) return;
    const { destination } = readPush(notification.additionalData);
    if (destination) openDestination(destination);
  });

  useEffect(() => push.onShown((notification) => onShown(notification)), []);
  useEffect(() => push.onTapped((notification) => onTapped(notification)), []);
  useEffect(() => {
    if (canOpen && waitingTap.current) onTapped(waitingTap.current);
  }, [canOpen]);
};
