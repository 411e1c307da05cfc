/** Returns a function that adds a time-out to a promise. All promises that are passed to it share one deadline. */
export const createDeadline = (milliseconds: number) => {
  const end = Date.now() + milliseconds;
  return async <Result>(promise: Promise<Result>) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('Timed out')), end - Date.now());
    });
    try {
      return await Promise.race([promise, timeout]);
    } finally {
      clearTimeout(timer);
    }
  };
};
