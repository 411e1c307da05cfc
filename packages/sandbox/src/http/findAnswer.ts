import type { Answers } from './answer.ts';
import { matchRoute, mostSpecific } from './routes.ts';

export const findAnswer = (answers: Answers, method: string, path: string) => {
  for (const route of Object.keys(answers).sort(mostSpecific)) {
    const params = matchRoute(route, method, path);
    const handler = answers[route];
    if (params && handler) return { params, handler };
  }
};
