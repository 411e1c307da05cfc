import { startTransition, useEffect, useState } from 'react';

/**
 * False during the first render, true soon after it. Render the parts of a screen that are not visible at first only
 * when it is true, so that they don't delay the visible ones.
 */
export const useHasRendered = () => {
  const [hasRendered, setHasRendered] = useState(false);
  useEffect(() => startTransition(() => setHasRendered(true)), []);
  return hasRendered;
};
