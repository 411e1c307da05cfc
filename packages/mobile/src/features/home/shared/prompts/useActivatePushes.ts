import { useBoolean } from '@/data/hooks/useBoolean';
import type { User } from '@/data/session/user';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { attempt } from '@/integrations/attempt';
import { notificationsResponse } from '@/integrations/messenger/messengerEvents';
import { hasPermission, requestPermission } from '@/integrations/push/pushService';

/** Asks for the permission, then registers this device for the customer's push notifications. */
export const useActivatePushes = (user: User | undefined, onAnswer: () => void) => {
  const dispatch = useAppDispatch();
  const { value: isActivating, setTrue: begin, setFalse: end } = useBoolean(false);

  const activate = async () => {
    begin();
    await attempt(() => requestPermission(true));
    // Checked again, because the customer may have answered in the system settings.
    const isGranted = Boolean(await attempt(hasPermission));
    notificationsResponse(isGranted);
    if (isGranted) await attempt(() => dispatch(actions.users.pushNotificationsSubscribed(user)));
    end();
    onAnswer();
  };
  return { activate, isActivating };
};
