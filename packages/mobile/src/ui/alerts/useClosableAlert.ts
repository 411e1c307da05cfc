import { useCallback } from 'react';
import { useBoolean } from '@/data/hooks/useBoolean';

export const useClosableAlert = (onClose?: () => void) => {
  const { value: isClosed, setTrue: hide } = useBoolean(false);
  const onPress = useCallback(() => {
    onClose?.();
    hide();
  }, [onClose, hide]);
  return { isClosed, onPress };
};
