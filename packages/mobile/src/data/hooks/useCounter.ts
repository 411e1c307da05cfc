import { useCallback, useState } from 'react';

export const useCounter = (initialValue = 0) => {
  const [value, setValue] = useState(initialValue);
  const increment = useCallback(() => setValue((current) => current + 1), []);
  const decrement = useCallback(() => setValue((current) => current - 1), []);
  const reset = useCallback(() => setValue(initialValue), [initialValue]);
  return { value, increment, decrement, reset, setValue };
};
