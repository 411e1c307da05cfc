import { useEffect, useEffectEvent, useRef } from 'react';
import { type PushNotification, push } from '@/integrations/push/push';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { openDestination } from './destinations';
import { readPush } from './readPush';
import { refetchAfterPush } from './refetchAfterPush';

type PushOptions = { isSignedIn: boolean; hasLaunched: boolean; customerId?: string };

/** Refetches stale data when a push arrives while the app is open. Opens the matching screen when a push is tapped. */
export const usePushes = ({ isSignedIn, hasLaunched, customerId }: PushOptions) => {
  const canOpen = isSignedIn && hasLaunched;
  /** A tap that could not be handled yet, such as the one that launched the app. */
  const pendingTap = useRef<PushNotification>(undefined);
  /** A push that is tapped after a sign-out was sent to this customer. */
  const lastCustomerId = useRef<string>(undefined);

  const onShown = useEffectEvent((notification: PushNotification) => {
    if (!isSignedIn || !notification.additionalData) return;
    notifyOneSignalReceiveHandlers(notification);
    refetchAfterPush(readPush(notification.additionalData).staleData);
  });

  const onTapped = useEffectEvent((notification: PushNotification) => {
    pendingTap.current = canOpen ? undefined : notification;
    if (!canOpen || !notification.additionalData) return;
    const { destination } = readPush(notification.additionalData);
    if (destination) openDestination(destination);
  });

  const openPendingTap = useEffectEvent(() => {
    const isForCustomer = [undefined, customerId].includes(lastCustomerId.current);
    lastCustomerId.current = customerId;
    if (pendingTap.current && isForCustomer) onTapped(pendingTap.current);
    pendingTap.current = undefined;
  });

  useEffect(() => push.onShown((notification) => onShown(notification)), []);
  useEffect(() => push.onTapped((notification) => onTapped(notification)), []);
  useEffect(() => {
    if (canOpen) openPendingTap();
  }, [canOpen]);
};
