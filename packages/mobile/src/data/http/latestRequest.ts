/** Responses can arrive out of order. Use this to ignore all but the response to the latest request. */
export const createLatestRequest = () => {
  let latest: symbol | undefined;
  return {
    /** Call it when you send a request. It returns a function that says whether no later request has been sent. */
    begin: () => {
      const request = Symbol('request');
      latest = request;
      return () => latest === request;
    },
    /** Ignores the responses to all requests that are still running. */
    forget: () => {
      latest = undefined;
    },
    /** False before the first `begin` and after `forget`. */
    isAwaited: () => latest !== undefined,
  };
};
