import { createContext, use } from 'react';
import { NOOP } from '@/core/config/noop';
import type { AlertProps } from '@/ui/alerts/Alert';

export type ToastRecord = Omit<AlertProps, 'isClosable' | 'onClose'> & {
  /** Time before the toast appears, in milliseconds. */
  delay?: number;
};

export const ToastContext = createContext<{ addToast: (toast: ToastRecord) => void }>({ addToast: NOOP });

export const useToast = () => use(ToastContext);
