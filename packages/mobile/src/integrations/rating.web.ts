import type { rating as phoneRating } from './rating';
import { listCalls } from './standIns';

const call = listCalls('rating');

export const rating: typeof phoneRating = {
  askInApp: async () => {
    call('askInApp');
    return true;
  },
};
