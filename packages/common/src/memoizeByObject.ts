/**
 * Caches the result of `compute` for each object, in a WeakMap: the cache never keeps an object alive.
 * Only for objects that are never mutated, such as the server's responses.
 */
export const memoizeByObject = <Source extends object, Result>(compute: (source: Source) => Result) => {
  const results = new WeakMap<Source, { result: Result }>();
  return (source: Source) => {
    const cached = results.get(source);
    if (cached) return cached.result;
    const result = compute(source);
    results.set(source, { result });
    return result;
  };
};
