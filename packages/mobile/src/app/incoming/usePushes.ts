import { useEffect, useEffectEvent, useRef } from 'react';
import { type PushNotification, push } from '@/integrations/push/push';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { openDestination } from './destinations';
import { readPush } from './readPush';
import { refetchAfterPush } from './refetchAfterPush';

type PushOptions = { isSignedIn: boolean; hasLaunched: boolean };

/** Refetches stale data when a push arrives while the app is open. Opens the matching screen when a push is tapped. */
export const usePushes = ({ isSignedIn, hasLaunched }: PushOptions) => {
  const canOpen = isSignedIn && hasLaunched;
  /** The latest tap before the end of the launch or before the sign-in. */
  const pendingTap = useRef<PushNotification>(undefined);

  const onShown = useEffectEvent((notification: PushNotification) => {
    if (!isSignedIn || !notification.additionalData) return;
    notifyOneSignalReceiveHandlers(notification);
    refetchAfterPush(readPush(notification.additionalData).staleData);
  });

  const onTapped = useEffectEvent((notification?: PushNotification) => {
    pendingTap.current = canOpen ? undefined : notification;
    if (!canOpen || !notification?.additionalData) return;
    const { destination } = readPush(notification.additionalData);
    if (destination) openDestination(destination);
  });

  useEffect(() => push.onShown((notification) => onShown(notification)), []);
  useEffect(() => push.onTapped((notification) => onTapped(notification)), []);
  useEffect(() => {
    if (canOpen) onTapped(pendingTap.current);
  }, [canOpen]);
};
