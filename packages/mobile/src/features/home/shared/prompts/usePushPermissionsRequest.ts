import { useEffect } from 'react';
import { shouldRequestPermission } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useModalObject } from '@/ui/modals/useModalObject';

/** Gives customers time to look at the screen first. */
const DELAY_MS = 5000;

/** Opens the request for push notifications a few seconds after `isEnabled` becomes true. */
export const usePushPermissionsRequest = ({ isEnabled }: { isEnabled: boolean }) => {
  const { isOpen, open, close } = useModalObject();

  useEffect(() => {
    if (!isEnabled) return;
    const openIfNeeded = async () => {
      if (await shouldRequestPermission()) open();
    };
    const timer = setTimeout(() => tryOrReport(openIfNeeded), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isEnabled, open]);

  return { isPushPermissionRequestModalOpen: isOpen, closePushPermissionRequestModal: close };
};
