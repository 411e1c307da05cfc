import { extname } from 'node:path';
import type { HttpResponse } from './response.ts';
import { matchRoute } from './routes.ts';

type MockResponse = {
  status?: number;
  /** A string is sent as it is, such as an HTML error page. Anything else is sent as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** How many requests get this response; all of them by default. */
  times?: number;
};

type Fault = {
  /** Delays the response until this promise settles. */
  until?: Promise<unknown>;
  /** Closes the connection without a response. */
  drop?: boolean;
  /** Cuts the JSON off in the middle. */
  garble?: boolean;
  /** Sends half of the response and keeps the connection open. */
  stall?: boolean;
};

const matches = (route: string, other: string) => {
  const [method = '', path = ''] = other.split(' ');
  return matchRoute(route, method, path) !== undefined;
};

const groupsOf = (text: string) => new Set(Array.from(text, (_, index) => text.slice(index, index + 3)));
/** Similar texts have most of their groups of three characters in common. */
const countDifferences = (one: string, other: string) =>
  groupsOf(one).symmetricDifference(groupsOf(other)).size;

/** Throws if no handler has this route, which may have ids or a wildcard. Files are allowed: they need no handler. */
const checkRoute = (route: string, known: string[]) => {
  if (extname(route) || known.some((other) => matches(other, route) || matches(route, other))) return;
  const near = known.toSorted((one, other) => countDifferences(one, route) - countDifferences(other, route));
  throw new Error(`The sandbox has no route ${route}. Similar routes: ${near.slice(0, 3).join(', ')}`);
};

/**
 * Mock responses and faults that a test adds to its sandbox. For each route, the latest one applies. `routes` are those
 * of the handlers: a test that names another one fails.
 */
export const createResponseOverrides = (routes: string[]) => {
  const mocks: { route: string; response: HttpResponse; left: number }[] = [];
  const faults: { route: string; fault: Fault; left: number }[] = [];

  const addTo = <T extends { route: string }>(list: T[], item: T) => {
    checkRoute(item.route, routes);
    list.unshift(item);
    return () => {
      const index = list.indexOf(item);
      if (index >= 0) list.splice(index, 1);
    };
  };

  const takeFrom = <T extends { route: string; left: number }>(list: T[], method: string, path: string) => {
    const found = list.find(({ route, left }) => left > 0 && matchRoute(route, method, path));
    if (found) found.left -= 1;
    return found;
  };

  return {
    /** Returns a function that removes the mock. */
    mockResponse: (
      route: string,
      { status = 200, body = {}, headers = {}, times = Number.POSITIVE_INFINITY }: MockResponse,
    ) => {
      const sent = typeof body === 'string' ? Buffer.from(body) : body;
      return addTo(mocks, { route, response: { status, body: sent, headers }, left: times });
    },

    /** Returns a function that removes the fault. */
    injectFault: (route: string, fault: Fault) =>
      addTo(faults, { route, fault, left: Number.POSITIVE_INFINITY }),

    /** Delays the next response, and no later ones. Returns a function that releases it. */
    holdResponse: (route: string) => {
      const { promise, resolve } = Promise.withResolvers<void>();
      addTo(faults, { route, fault: { until: promise }, left: 1 });
      return resolve;
    },

    takeMock: (method: string, path: string) => takeFrom(mocks, method, path)?.response,
    takeFault: (method: string, path: string): Fault => takeFrom(faults, method, path)?.fault ?? {},
  };
};
