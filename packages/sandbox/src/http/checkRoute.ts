import { extname } from 'node:path';
import { matchRoute } from './routes.ts';

const matches = (route: string, other: string) => {
  const [method = '', path = ''] = other.split(' ');
  return matchRoute(route, method, path) !== undefined;
};

const groupsOf = (text: string) => new Set(Array.from(text, (_, index) => text.slice(index, index + 3)));
/** Similar texts have most of their groups of three characters in common. */
const countDifferences = (one: string, other: string) =>
  groupsOf(one).symmetricDifference(groupsOf(other)).size;

/** Throws if no handler has this route, which may have ids or a wildcard. Files are allowed: they need no handler. */
export const checkRoute = (route: string, known: string[]) => {
  if (extname(route) || known.some((other) => matches(other, route) || matches(route, other))) return;
  const near = known.toSorted((one, other) => countDifferences(one, route) - countDifferences(other, route));
  throw new Error(`The sandbox has no route ${route}. Similar routes: ${near.slice(0, 3).join(', ')}`);
};
