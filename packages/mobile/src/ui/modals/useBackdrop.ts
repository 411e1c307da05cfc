import { useEffect } from 'react';
import { useBackdropContext } from './BackdropProvider';

/** Dims the app while `open` is true, until the caller closes or leaves the screen. */
export const useBackdrop = (open: boolean) => {
  const { setActiveCount } = useBackdropContext();
  useEffect(() => {
    if (!open) return;
    setActiveCount((count) => count + 1);
    return () => setActiveCount((count) => count - 1);
  }, [open, setActiveCount]);
};
