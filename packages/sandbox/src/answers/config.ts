import type { Answers } from '../http/answer.ts';

export const config: Answers = {
  'GET /config': ({ state }) => state.settings,
  'GET /features': ({ state }) => ({ data: state.features }),
};
