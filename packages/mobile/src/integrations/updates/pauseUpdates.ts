/** Longer than the time between the tap on a link and the moment when the app is active again. */
const RETURN_MS = 3000;

const pauses = new Set<symbol>();
let returnEnd = 0;

export const areUpdatesPaused = () => pauses.size > 0 || performance.now() < returnEnd;

/**
 * Call this when a link or push opens a screen. If it brings the customer back to the app, an update would restart the
 * app and lose that screen. The update is installed the next time they return.
 */
export const postponeUpdate = () => {
  returnEnd = performance.now() + RETURN_MS;
};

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
