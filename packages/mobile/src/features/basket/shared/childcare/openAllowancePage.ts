import { ALLOWANCE_CAF } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';

/** The official page about child benefits. */
export const openAllowancePage = () => openWebPage(ALLOWANCE_CAF);
