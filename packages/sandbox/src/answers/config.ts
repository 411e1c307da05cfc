import type { Config } from '@tolvik/common/config';
import type { Answers } from '../http/answer.ts';

export const config: Answers = {
  'GET /config': ({ state }): Config => state.settings,
  'GET /features': ({ state }) => ({ data: state.features }),
};
