import { firebase } from '@/integrations/firebase/firebase';
import { tryOrReport } from '@/integrations/tryOrReport';

const LONGEST_NAME = 40;

/** Firebase would drop a longer name without a word. */
export const gaTrackEvent = (name: string, params: Record<string, unknown> = {}) => {
  tryOrReport(() => {
    if (name.length > LONGEST_NAME) throw new Error(`Event name too long for firebase : ${name}`);
    return firebase.logEvent(name, params);
  });
};

export const gaScreenTracker = (screen: string) => {
  gaTrackEvent(`Screen_${screen}`);
  tryOrReport(() => firebase.logScreenView(screen));
};
