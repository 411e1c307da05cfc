import type { Handlers } from '../http/response.ts';

/** A newcomer with an English browser starts in the United Kingdom, all others in France. */
export const geolocation: Handlers = {
  'GET /json': ({ language }) => ({ countryCode: language === 'en' ? 'GB' : 'FR' }),
};
