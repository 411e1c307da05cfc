import { useEffect } from 'react';
import { useBackdropContext } from './BackdropProvider';

/** Shows the backdrop while `open` is true, and hides it when the caller unmounts. */
export const useBackdrop = (open: boolean) => {
  const { setActiveCount } = useBackdropContext();
  useEffect(() => {
    if (!open) return;
    setActiveCount((count) => count + 1);
    return () => setActiveCount((count) => count - 1);
  }, [open, setActiveCount]);
};
