import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]';

const getEnds = (dialog: HTMLElement) => {
  const controls = dialog.querySelectorAll<HTMLElement>(FOCUSABLE);
  return { first: controls[0], last: controls[controls.length - 1] };
};

/**
 * For a dialog that shares its page with the screen below: moves the focus into it, lets the Tab key
 * go round in it, and gives the focus back to the opener at the end.
 */
export const useFocusInside = () => {
  const ref = useRef<View>(null);
  useEffect(() => {
    const dialog: unknown = ref.current;
    if (!(dialog instanceof HTMLElement)) return;
    const opener = document.activeElement;

    const goRound = (event: KeyboardEvent) => {
      const { first, last } = getEnds(dialog);
      const [edge, next] = event.shiftKey ? [first, last] : [last, first];
      if (event.key !== 'Tab' || event.target !== edge) return;
      event.preventDefault();
      next?.focus();
    };

    // The sheet is still sliding in: scrolling to it would shift the page.
    if (!dialog.contains(opener)) getEnds(dialog).first?.focus({ preventScroll: true });
    dialog.addEventListener('keydown', goRound);
    return () => {
      dialog.removeEventListener('keydown', goRound);
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, []);
  return ref;
};
