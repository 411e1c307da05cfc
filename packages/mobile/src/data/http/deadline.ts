/** Gives a function that waits for one step after another, but only until the time for all of them is over. */
export const createDeadline = (milliseconds: number) => {
  const end = Date.now() + milliseconds;
  return async <Result>(step: Promise<Result>) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('No answer in time')), end - Date.now());
    });
    try {
      return await Promise.race([step, tooLate]);
    } finally {
      clearTimeout(timer);
    }
  };
};
