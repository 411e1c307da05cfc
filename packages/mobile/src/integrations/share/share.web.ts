import { recordCalls } from '@/integrations/standIns';
import type { share as phoneShare } from './share';

const call = recordCalls('share');

export const share: typeof phoneShare = { text: async (message) => call('text', message) };
