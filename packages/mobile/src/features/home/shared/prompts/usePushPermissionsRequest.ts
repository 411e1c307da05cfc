import { useEffect, useState } from 'react';
import { attempt } from '@/integrations/attempt';
import { shouldRequestPermission } from '@/integrations/push/pushService';
import { useLegacyModal } from '@/ui/modals/useLegacyModal';

/** Customers first see what they came for. */
const DELAY_MS = 5000;

/** Asks for pushes a moment after the screen shows something worth a push. */
export const usePushPermissionsRequest = ({ isEnabled }: { isEnabled: boolean }) => {
  const [isPushPermissionRequestModalOpen, open, closePushPermissionRequestModal] = useLegacyModal();
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    if (!isEnabled) return;
    attempt(async () => {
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

  return { isPushPermissionRequestModalOpen, closePushPermissionRequestModal };
};
