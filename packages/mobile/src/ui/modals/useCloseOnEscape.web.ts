import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

/** Lets the Escape key close the dialog around the element that receives the returned ref. */
export const useCloseOnEscape = (onClose?: () => void) => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const handleKey = useEffectEvent(({ key, defaultPrevented }: KeyboardEvent) => {
    if (key === 'Escape' && !defaultPrevented) onClose?.();
  });
  useEffect(() => {
    const element: unknown = ref.current;
    const dialog = element instanceof HTMLElement && element.closest<HTMLElement>('[aria-modal]');
    if (!dialog) return;
    // `keyup` would also close the dialog when the key has only closed the list of a select field.
    const onKeyDown = (event: KeyboardEvent) => handleKey(event);
    dialog.addEventListener('keydown', onKeyDown);
    return () => dialog.removeEventListener('keydown', onKeyDown);
  }, []);
  return ref;
};
