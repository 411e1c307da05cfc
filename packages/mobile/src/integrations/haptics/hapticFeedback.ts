import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import { isAndroid } from '@/data/config/device';
import { tryOrReport } from '@/integrations/tryOrReport';

const IMPACTS = { impactMedium: ImpactFeedbackStyle.Medium };

/** A short knock that the hand feels. Android phones stay still when their owner turned such feedback off. */
export const hapticFeedback = (type: keyof typeof IMPACTS) =>
  tryOrReport(() =>
    isAndroid() ? performAndroidHapticsAsync(AndroidHaptics.Context_Click) : impactAsync(IMPACTS[type]),
  );
