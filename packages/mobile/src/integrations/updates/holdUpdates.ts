const holds = new Set<symbol>();

export const areUpdatesHeld = () => holds.size > 0;

/**
 * An update restarts the app, so it has to wait while a restart would cost the customer something, such as a
 * payment. Gives the function that lets updates through again.
 */
export const holdUpdates = () => {
  const hold = Symbol('hold');
  holds.add(hold);
  return () => {
    holds.delete(hold);
  };
};

/** For an errand on which the app itself sends the customer: Android takes even a question of the system for one. */
export const withoutUpdates = async <Answer>(errand: () => Promise<Answer>) => {
  const release = holdUpdates();
  try {
    return await errand();
  } finally {
    release();
  }
};
