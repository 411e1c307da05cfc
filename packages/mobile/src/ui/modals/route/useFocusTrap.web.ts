import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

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
