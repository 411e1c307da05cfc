const pauses = new Set<symbol>();

export const areUpdatesPaused = () => pauses.size > 0;

/**
 * Postpones updates while the task runs, because an update restarts the app. Use it for payments, and for tasks that
 * open another app or a system dialog: on Android, even a system dialog can send the app to the background.
 */
export const withUpdatesPaused = async <Result>(task: () => Promise<Result>) => {
  const pause = Symbol('pause');
  pauses.add(pause);
  try {
    return await task();
  } finally {
    pauses.delete(pause);
  }
};
