import type { Answers } from '../http/answer.ts';

export const geolocation: Answers = {
  'GET /json': () => ({ countryCode: 'FR' }),
};
