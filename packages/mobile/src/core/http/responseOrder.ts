/** For requests that all return the same record: an older response must not replace a newer one. */
export const createResponseOrder = () => {
  let lastRequest = 0;
  let newestResponse = 0;
  return {
    /** Call this when you send a request. Before you use its response, check that the returned function returns true. */
    begin: () => {
      lastRequest += 1;
      const request = lastRequest;
      return () => {
        if (request < newestResponse) return false;
        newestResponse = request;
        return true;
      };
    },
    /** Call this when the record has changed. Ignores the responses to all requests that are still running. */
    forget: () => {
      lastRequest += 1;
      newestResponse = lastRequest;
    },
  };
};
