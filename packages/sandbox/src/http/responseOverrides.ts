import type { HttpResponse } from './response.ts';
import { matchRoute } from './routes.ts';

export type MockResponse = {
  status?: number;
  /** A text goes out as it is, such as the page of a proxy; anything else as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** After that many requests the sandbox answers again by itself. */
  times?: number;
};

export type Fault = {
  /** The answer waits for this. */
  until?: Promise<unknown>;
  /** The connection ends without an answer. */
  drop?: boolean;
  /** The JSON of the answer is cut off half-way. */
  garble?: boolean;
  /** The answer stops half-way, and the connection stays open. */
  stall?: boolean;
};

/** What a test changes in the answers of its own sandbox. The newest change of a route holds. */
export const createResponseOverrides = () => {
  const replacements: { route: string; response: HttpResponse; left: number }[] = [];
  const disturbances: { route: string; how: Fault; left: number }[] = [];

  const addTo = <T>(list: T[], item: T) => {
    list.unshift(item);
    return () => {
      const index = list.indexOf(item);
      if (index >= 0) list.splice(index, 1);
    };
  };

  return {
    /** Gives the function that puts the sandbox's own answer back. */
    mockResponse: (
      route: string,
      { status = 200, body = {}, headers = {}, times = Number.POSITIVE_INFINITY }: MockResponse,
    ) => {
      const sent = typeof body === 'string' ? Buffer.from(body) : body;
      return addTo(replacements, { route, response: { status, body: sent, headers }, left: times });
    },

    /** Gives the function that ends the disturbance. */
    injectFault: (route: string, how: Fault) =>
      addTo(disturbances, { route, how, left: Number.POSITIVE_INFINITY }),

    /** Holds the next answer back, and no later one. Gives the function that lets it go. */
    holdResponse: (route: string) => {
      const { promise, resolve } = Promise.withResolvers<void>();
      addTo(disturbances, { route, how: { until: promise }, left: 1 });
      return resolve;
    },

    takeMock(method: string, path: string) {
      const found = replacements.find(({ route, left }) => left > 0 && matchRoute(route, method, path));
      if (found) found.left -= 1;
      return found?.response;
    },

    takeFault(method: string, path: string): Fault {
      const found = disturbances.find(({ route, left }) => left > 0 && matchRoute(route, method, path));
      if (found) found.left -= 1;
      return found?.how ?? {};
    },
  };
};
