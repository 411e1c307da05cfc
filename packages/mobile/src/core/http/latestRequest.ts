/** Responses can arrive out of order. Use this to ignore all but the response to the latest request. */
export const createLatestRequest = () => {
  let latest: symbol | undefined;
  return {
    /** Call this when you send a request. The returned function tells whether that request is still the latest. */
    begin: () => {
      const request = Symbol('request');
      latest = request;
      return () => latest === request;
    },
    /** Ignores the responses to all requests that are still running. */
    forget: () => {
      latest = undefined;
    },
  };
};
