import { startTransition, useEffect, useState } from 'react';

/** False in the first drawing of a screen: what lies below its edge holds up nothing that the customer sees. */
export const useHasRendered = () => {
  const [hasRendered, setHasRendered] = useState(false);
  useEffect(() => startTransition(() => setHasRendered(true)), []);
  return hasRendered;
};
