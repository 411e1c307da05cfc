type QueryValue = string | number | boolean | null | undefined | QueryValue[] | { [key: string]: QueryValue };
export type Query = Record<string, QueryValue>;

const toPairs = (key: string, value: QueryValue): string[] => {
  if (value === undefined) return [];
  if (Array.isArray(value)) return value.flatMap((item) => toPairs(`${key}[]`, item));
  if (typeof value === 'object' && value !== null)
    return Object.entries(value).flatMap(([subKey, item]) => toPairs(`${key}[${subKey}]`, item));
  return [`${encodeURIComponent(key)}=${encodeURIComponent(value ?? '')}`];
};

export const formatQuery = (query: Query = {}) =>
  Object.entries(query)
    .flatMap(([key, value]) => toPairs(key, value))
    .join('&');

export const buildUrl = (baseURL: string, path: string, query?: Query) => {
  const base = baseURL.replace(/[?#].*$/, '');
  const queryString = formatQuery(query);
  return queryString ? `${base}${path}?${queryString}` : base + path;
};

const readOrigin = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
};

export const isSameOrigin = (url: string, other: string) => {
  const origin = readOrigin(url);
  return origin !== undefined && origin === readOrigin(other);
};

/**
 * Encodes an id as a single segment of the path. Ids come from links, push notifications and responses, and must not
 * change the rest of the path.
 */
export const pathSegment = (id: string) => {
  if (id === '' || id === '.' || id === '..') throw new Error(`"${id}" is not a valid id`);
  return encodeURIComponent(id);
};
