import type { Handlers } from './response.ts';

const segments = (path: string) => path.split('/').filter(Boolean);

/** The parameters in a path; undefined if the path doesn't match the pattern. */
const matchPath = (pattern: string, path: string): Record<string, string> | undefined => {
  const wanted = segments(pattern);
  const given = segments(path);
  const takesTheRest = wanted.at(-1) === '*';
  if (takesTheRest ? given.length < wanted.length : given.length !== wanted.length) return;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index] ?? '';
    if (part === '*') params.rest = decode(given.slice(index).join('/'));
    else if (part.startsWith(':')) params[part.slice(1)] = decode(value);
    else if (part !== value) return;
  }
  return params;
};

/** Like `matchPath`, for a route with a method such as "GET /config". */
export const matchRoute = (route: string, method: string, path: string) => {
  const [routeMethod, pattern = ''] = route.split(' ');
  return routeMethod === method ? matchPath(pattern, path) : undefined;
};

/** Sorts fixed paths before paths with parameters, and wildcards last. */
const mostSpecificFirst = (one: string, other: string) => {
  const weigh = (route: string) => route.replace(/:\w+/g, '~').replace('*', '~~');
  return weigh(one) < weigh(other) ? -1 : 1;
};

/** Returns the value unchanged if it is not valid URL encoding. */
export const decode = (value: string) => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};

export const findHandler = (handlers: Handlers, method: string, path: string) => {
  for (const route of Object.keys(handlers).sort(mostSpecificFirst)) {
    const params = matchRoute(route, method, path);
    const handler = handlers[route];
    if (params && handler) return { params, handler };
  }
};
