import { useEffect, useEffectEvent } from 'react';
import { addOneSignalReceiveHandler } from '@/integrations/push/pushService';

type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

/** Hears of it when the pro writes about the order, while the customer looks at it. */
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
