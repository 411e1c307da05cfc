import type { share as phoneShare } from './share';
import { listCalls } from './standIns';

const call = listCalls('share');

export const share: typeof phoneShare = { text: async (message) => call('text', message) };
