import type { Handlers } from '../http/response.ts';

export const geolocation: Handlers = {
  'GET /json': () => ({ countryCode: 'FR' }),
};
