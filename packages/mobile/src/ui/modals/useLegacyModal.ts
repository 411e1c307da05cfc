import { useModalObject } from './useModalObject';

/** The same dialog state as a list, for callers that name its members themselves. */
export const useLegacyModal = <Value = unknown>(onClose?: () => void) => {
  const { isOpen, open, close, value } = useModalObject<Value>(onClose);
  return [isOpen, open, close, value] as const;
};
