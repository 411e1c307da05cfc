const holds = new Set<symbol>();

export const areUpdatesPaused = () => holds.size > 0;

/**
 * An update restarts the app, so it waits while a restart would cost the customer something, such as a payment, and
 * while the app itself has sent them elsewhere: on Android, even a question of the system counts as that.
 */
export const withUpdatesPaused = async <Answer>(errand: () => Promise<Answer>) => {
  const hold = Symbol('hold');
  holds.add(hold);
  try {
    return await errand();
  } finally {
    holds.delete(hold);
  }
};
