import { createContext, use } from 'react';
import { NOOP } from '@/core/config/noop';
import type { AlertProps } from '@/ui/alerts/Alert';

/** Pass this as the `delay` of a toast that is added during a screen transition, to show it after the transition. */
export const PAGE_TRANSITION_ANIMATION_MS = 300;

export type ToastRecord = Omit<AlertProps, 'isClosable' | 'onClose'> & {
  /** Time before the toast appears, in milliseconds. */
  delay?: number;
};

/** Returns a function that removes the toast. */
export type AddToast = (toast: ToastRecord) => () => void;

export const ToastContext = createContext<{ addToast: AddToast }>({ addToast: () => NOOP });

export const useToast = () => use(ToastContext);
