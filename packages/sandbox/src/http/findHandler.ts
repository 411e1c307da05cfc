import type { Handlers } from './response.ts';
import { matchRoute, mostSpecificFirst } from './routes.ts';

export const findHandler = (handlers: Handlers, method: string, path: string) => {
  for (const route of Object.keys(handlers).sort(mostSpecificFirst)) {
    const params = matchRoute(route, method, path);
    const handler = handlers[route];
    if (params && handler) return { params, handler };
  }
};
