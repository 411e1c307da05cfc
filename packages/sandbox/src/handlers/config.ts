/*
 * Serves the settings and the features as the state holds them at each call.
 */
import type { Config } from '@tolvik/common/config';
import type { Handlers } from '../http/response.ts';

export const config: Handlers = {
  'GET /config': ({ state }): Config => state.settings,
  'GET /features': ({ state }) => ({ data: state.features }),
};
