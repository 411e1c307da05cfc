import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import { isAndroid } from '@/core/config/device';
import { tryOrReport } from '@/integrations/tryOrReport';

const IMPACTS = { impactMedium: ImpactFeedbackStyle.Medium };

/** Vibrates briefly. On Android, this respects the system setting for haptic feedback. */
export const hapticFeedback = (type: keyof typeof IMPACTS) =>
  tryOrReport(() =>
    isAndroid() ? performAndroidHapticsAsync(AndroidHaptics.Context_Click) : impactAsync(IMPACTS[type]),
  );
