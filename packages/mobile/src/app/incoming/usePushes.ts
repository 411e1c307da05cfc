import { useEffect, useEffectEvent, useRef } from 'react';
import { refreshQueryGroups } from '@/data/queries/refreshQueryGroups';
import { type PushNotification, push } from '@/integrations/push/push';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { openDestination } from './destinations';
import { readPush } from './readPush';

type PushOptions = { isSignedIn: boolean; hasLaunched: boolean };

/** Refetches stale data when a push arrives while the app is open. Opens the matching screen when a push is tapped. */
export const usePushes = ({ isSignedIn, hasLaunched }: PushOptions) => {
  const canOpen = isSignedIn && hasLaunched;
  /** A tap that could not be handled yet, such as the one that launched the app. */
  const pendingTap = useRef<PushNotification>(undefined);

  const onShown = useEffectEvent((notification: PushNotification) => {
    if (!isSignedIn || !notification.additionalData) return;
    notifyOneSignalReceiveHandlers(notification);
    refreshQueryGroups(readPush(notification.additionalData).refreshes);
  });

  const onTapped = useEffectEvent((notification: PushNotification) => {
    pendingTap.current = canOpen ? undefined : notification;
    if (!canOpen || !notification.additionalData) return;
    const { destination } = readPush(notification.additionalData);
    if (destination) openDestination(destination);
  });

  useEffect(() => push.onShown((notification) => onShown(notification)), []);
  useEffect(() => push.onTapped((notification) => onTapped(notification)), []);
  useEffect(() => {
    if (canOpen && pendingTap.current) onTapped(pendingTap.current);
  }, [canOpen]);
};
