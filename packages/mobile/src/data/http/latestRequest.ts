/** Requests can be answered out of order. Tells whether an answer belongs to the latest one, whose answer alone counts. */
export const createLatestRequest = () => {
  let latest: symbol | undefined;
  return {
    /** Gives the question to ask once the answer is there. */
    begin: () => {
      const request = Symbol('request');
      latest = request;
      return () => latest === request;
    },
    /** No answer that is still on its way counts any more. */
    forget: () => {
      latest = undefined;
    },
    isAwaited: () => latest !== undefined,
  };
};
