import { useBoolean } from '@/data/hooks/useBoolean';
import type { User } from '@/data/session/user';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { notificationsResponse } from '@/integrations/messenger/messengerEvents';
import { hasPermission, requestPermission } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Asks for the permission, then registers this device for the customer's push notifications. */
export const useActivatePushes = (user: User | undefined, onAnswer: () => void) => {
  const dispatch = useAppDispatch();
  const { value: isActivating, setTrue: startLoading, setFalse: stopLoading } = useBoolean(false);

  const activate = async () => {
    startLoading();
    await tryOrReport(() => requestPermission(true));
    // Checked again, because the customer may have answered in the system settings.
    const isGranted = Boolean(await tryOrReport(hasPermission));
    notificationsResponse(isGranted);
    if (isGranted) await tryOrReport(() => dispatch(actions.users.pushNotificationsSubscribed(user)));
    stopLoading();
    onAnswer();
  };
  return { activate, isActivating };
};
