let count = 0;

/** Whether a request that changes something on the server still runs, whoever has sent it. */
export const hasPendingChange = () => count > 0;

export const countWhilePending = async <Result>(request: Promise<Result>) => {
  count += 1;
  try {
    return await request;
  } finally {
    count -= 1;
  }
};
