import { listCalls } from '@/integrations/standIns';
import type { rating as phoneRating } from './rating';

const call = listCalls('rating');

export const rating: typeof phoneRating = {
  askInApp: async () => {
    call('askInApp');
    return true;
  },
};
