import { ALLOWANCE_CAF } from '@/data/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';

/** Where the state explains what it gives to families. */
export const openAllowancePage = () => openWebPage(ALLOWANCE_CAF);
