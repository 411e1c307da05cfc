import { useCallback, useMemo, useState } from 'react';
import { useBoolean } from '@/data/hooks/useBoolean';

/**
 * Holds whether a dialog is open, and the value that its opener hands over. The value stays after
 * closing, so that the dialog keeps its content while it slides away.
 */
export const useModalObject = <Value = unknown>(onClose?: () => void) => {
  const { value: isOpen, setTrue: show, setFalse: hide } = useBoolean(false);
  const [value, setValue] = useState<Value>();

  const open = useCallback(
    (newValue?: Value) => {
      // Wrapped, or a function would be taken for an update of the state.
      if (newValue) setValue(() => newValue);
      show();
    },
    [show],
  );

  const close = useCallback(() => {
    onClose?.();
    hide();
  }, [onClose, hide]);

  return useMemo(() => ({ isOpen, open, close, value }), [isOpen, open, close, value]);
};
