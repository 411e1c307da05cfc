import { useCallback, useState } from 'react';

export const useClosableAlert = (onClose?: () => void) => {
  const [isClosed, setIsClosed] = useState(false);
  const onPress = useCallback(() => {
    onClose?.();
    setIsClosed(true);
  }, [onClose]);
  return { isClosed, onPress };
};
