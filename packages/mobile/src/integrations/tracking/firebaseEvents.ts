import { firebase } from '@/integrations/firebase/firebase';
import { tryOrReport } from '@/integrations/tryOrReport';

const MAX_NAME_LENGTH = 40;

/** Firebase silently drops events with longer names, so they are reported as errors instead. */
export const gaTrackEvent = (name: string, params: Record<string, unknown> = {}) => {
  tryOrReport(() => {
    if (name.length > MAX_NAME_LENGTH) throw new Error(`Event name too long for firebase : ${name}`);
    return firebase.logEvent(name, params);
  });
};

export const gaScreenTracker = (screen: string) => {
  gaTrackEvent(`Screen_${screen}`);
  tryOrReport(() => firebase.logScreenView(screen));
};
