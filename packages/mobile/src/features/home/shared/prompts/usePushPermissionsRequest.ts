import { useEffect, useState } from 'react';
import { shouldRequestPermission } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useModalObject } from '@/ui/modals/useModalObject';

/** Gives customers time to look at the screen first. */
const DELAY_MS = 5000;

/** Opens the request for push notifications a few seconds after `isEnabled` becomes true. */
export const usePushPermissionsRequest = ({ isEnabled }: { isEnabled: boolean }) => {
  const { isOpen, open, close } = useModalObject();
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    if (!isEnabled) return;
    tryOrReport(async () => {
      if (await shouldRequestPermission()) setIsDue(true);
    });
  }, [isEnabled]);

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      setIsDue(false);
      open();
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue, open]);

  return { isPushPermissionRequestModalOpen: isOpen, closePushPermissionRequestModal: close };
};
