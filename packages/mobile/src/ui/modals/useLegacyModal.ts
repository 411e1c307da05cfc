import { useModalObject } from './useModalObject';

/** Returns the state of `useModalObject` as an array, so that callers can name the variables. */
export const useLegacyModal = <Value = unknown>(onClose?: () => void) => {
  const { isOpen, open, close, value } = useModalObject<Value>(onClose);
  return [isOpen, open, close, value] as const;
};
