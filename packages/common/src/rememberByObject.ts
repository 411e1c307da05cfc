/**
 * Works something out once for each object and forgets it with the object.
 * Only for records that nobody changes in place, such as the answers of the server.
 */
export const rememberByObject = <Source extends object, Result>(workOut: (source: Source) => Result) => {
  const results = new WeakMap<Source, { result: Result }>();
  return (source: Source) => {
    const known = results.get(source);
    if (known) return known.result;
    const result = workOut(source);
    results.set(source, { result });
    return result;
  };
};
