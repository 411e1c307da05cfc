import { useCallback, useMemo, useState } from 'react';
import { useBoolean } from '@/data/hooks/useBoolean';

/**
 * The state of a dialog, with a value that can be passed to `open`. The value is kept after closing, so that the
 * dialog still shows its content during the closing animation.
 */
export const useModalObject = <Value = unknown>(onClose?: () => void) => {
  const { value: isOpen, setTrue: show, setFalse: hide } = useBoolean(false);
  const [value, setValue] = useState<Value>();

  const open = useCallback(
    (newValue?: Value) => {
      // If the value is a function, `setValue(newValue)` would call it.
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
