const pauses = new Set<symbol>();

export const areUpdatesPaused = () => pauses.size > 0;

/** Postpones updates, because an update restarts the app. Returns a function that ends the pause. */
export const pauseUpdates = () => {
  const pause = Symbol('pause');
  pauses.add(pause);
  return () => {
    pauses.delete(pause);
  };
};

/**
 * Postpones updates while the task runs. Use it for payments, and for tasks that open another app or a system dialog:
 * on Android, even a system dialog can send the app to the background.
 */
export const withUpdatesPaused = async <Result>(task: () => Promise<Result>) => {
  const resumeUpdates = pauseUpdates();
  try {
    return await task();
  } finally {
    resumeUpdates();
  }
};
