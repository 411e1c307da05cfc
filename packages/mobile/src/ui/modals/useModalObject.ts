import { useCallback, useMemo, useState } from 'react';

/**
 * Holds whether a dialog is open, and the value that its opener hands over. The value stays after
 * closing, so that the dialog keeps its content while it slides away.
 */
export const useModalObject = <Value = unknown>(onClose?: () => void) => {
  const [isOpen, setIsOpen] = useState(false);
  const [value, setValue] = useState<Value>();

  const open = useCallback((newValue?: Value) => {
    // Wrapped, or a function would be taken for an update of the state.
    if (newValue) setValue(() => newValue);
    setIsOpen(true);
  }, []);

  const close = useCallback(() => {
    onClose?.();
    setIsOpen(false);
  }, [onClose]);

  return useMemo(() => ({ isOpen, open, close, value }), [isOpen, open, close, value]);
};
