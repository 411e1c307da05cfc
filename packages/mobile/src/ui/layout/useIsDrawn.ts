import { startTransition, useEffect, useState } from 'react';

/** False in the first drawing of a screen: what lies below its edge holds up nothing that the customer sees. */
export const useIsDrawn = () => {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => startTransition(() => setIsDrawn(true)), []);
  return isDrawn;
};
