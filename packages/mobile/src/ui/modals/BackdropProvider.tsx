import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useCallback,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { NOOP } from '@/core/config/noop';

type BackdropState = { activeCount: number; setActiveCount: Dispatch<SetStateAction<number>> };

const BackdropContext = createContext<BackdropState>({ activeCount: 0, setActiveCount: NOOP });

export const useBackdropContext = () => use(BackdropContext);

/** Shows the backdrop while `open` is true, and hides it when the caller unmounts. */
export const useBackdrop = (open: boolean) => {
  const { setActiveCount } = useBackdropContext();
  useEffect(() => {
    if (!open) return;
    setActiveCount((count) => count + 1);
    return () => setActiveCount((count) => count - 1);
  }, [open, setActiveCount]);
};

/** Counts the open dialogs of the app, so that a single `Backdrop` stays visible until the last one closes. */
export function BackdropProvider({ children }: { children: ReactNode }) {
  const [activeCount, setCount] = useState(0);
  const setActiveCount = useCallback((change: SetStateAction<number>) => {
    setCount((count) => Math.max(0, typeof change === 'function' ? change(count) : change));
  }, []);
  const state = useMemo(() => ({ activeCount, setActiveCount }), [activeCount, setActiveCount]);
  return <BackdropContext value={state}>{children}</BackdropContext>;
}
