import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';

/** Lets the Escape key close the dialog around the element that receives the returned ref. */
export const useCloseOnEscape = (onClose?: () => void) => {
  const ref = useRef<View>(null);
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

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]';

const getFirstAndLastControl = (dialog: HTMLElement) => {
  const controls = dialog.querySelectorAll<HTMLElement>(FOCUSABLE);
  return { first: controls[0], last: controls[controls.length - 1] };
};

/**
 * Keeps the keyboard focus inside a dialog, because the screen below is still on the same page. When the dialog
 * closes, the focus returns to the element that had it before.
 */
export const useFocusTrap = () => {
  const ref = useRef<View>(null);
  // Read before a field of the dialog takes the focus.
  const [previousFocus] = useState(() => document.activeElement);
  useEffect(() => {
    const dialog: unknown = ref.current;
    if (!(dialog instanceof HTMLElement)) return;

    const wrapFocus = (event: KeyboardEvent) => {
      const { first, last } = getFirstAndLastControl(dialog);
      const [edge, next] = event.shiftKey ? [first, last] : [last, first];
      if (event.key !== 'Tab' || event.target !== edge) return;
      event.preventDefault();
      next?.focus();
    };

    // The sheet is still sliding in: scrolling to it would move the page.
    if (!dialog.contains(document.activeElement))
      getFirstAndLastControl(dialog).first?.focus({ preventScroll: true });
    dialog.addEventListener('keydown', wrapFocus);
    return () => {
      dialog.removeEventListener('keydown', wrapFocus);
      if (previousFocus instanceof HTMLElement) previousFocus.focus({ preventScroll: true });
    };
  }, [previousFocus]);
  return ref;
};
