import { recordCalls } from '@/integrations/standIns';
import type { rating as phoneRating } from './rating';

const call = recordCalls('rating');

export const rating: typeof phoneRating = {
  askInApp: async () => {
    call('askInApp');
    return true;
  },
};
