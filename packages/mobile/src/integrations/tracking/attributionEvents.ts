import { attribution } from '@/integrations/attribution/attribution';
import { tryOrReport } from '@/integrations/tryOrReport';

export const AF_FIRST_OPEN = 'af_first_open';
export const AF_SCREEN = 'af_screen_';
export const AF_NEW_USER = 'af_new_user_created';
export const AF_PURCHASE = 'af_purchase';

export const logAppsflyerEvent = (name: string, values: object = {}) =>
  tryOrReport(() => attribution.logEvent(name, values));
