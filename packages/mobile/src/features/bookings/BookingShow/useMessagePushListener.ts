import { useEffect, useEffectEvent } from 'react';
import { addOneSignalReceiveHandler } from '@/integrations/push/pushService';

type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

/** Calls `onMessage` when the pro writes about this order while the app is open. */
export const useMessagePushListener = (orderId: string | undefined, onMessage: () => void) => {
  const handleMessage = useEffectEvent(onMessage);
  useEffect(() => {
    const { remove } = addOneSignalReceiveHandler(({ additionalData }) => {
      const { type, event, id }: PushPayload = additionalData ?? {};
      if (type === 'order' && event === 'new_message' && id === orderId) handleMessage();
    });
    return remove;
  }, [orderId]);
};
