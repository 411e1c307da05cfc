/** Returns a function that waits for a promise. All its calls share the given time, and throw when it is over. */
export const createDeadline = (milliseconds: number) => {
  const end = Date.now() + milliseconds;
  return async <Result>(step: Promise<Result>) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('Timed out')), end - Date.now());
    });
    try {
      return await Promise.race([step, timeout]);
    } finally {
      clearTimeout(timer);
    }
  };
};
