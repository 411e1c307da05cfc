const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]';

/**
 * The `ref` of a dialog that shares its page with the screen below: moves the focus into it, lets
 * the Tab key go round in it, and gives the focus back to the opener at the end.
 */
export const keepFocusInside = (dialog: unknown) => {
  if (!(dialog instanceof HTMLElement)) return;
  const opener = document.activeElement;

  const getEnds = () => {
    const controls = dialog.querySelectorAll<HTMLElement>(FOCUSABLE);
    return { first: controls[0], last: controls[controls.length - 1] };
  };

  const goRound = (event: KeyboardEvent) => {
    const { first, last } = getEnds();
    const [edge, next] = event.shiftKey ? [first, last] : [last, first];
    if (event.key !== 'Tab' || event.target !== edge) return;
    event.preventDefault();
    next?.focus();
  };

  // The sheet is still sliding in: scrolling to it would shift the page.
  getEnds().first?.focus({ preventScroll: true });
  dialog.addEventListener('keydown', goRound);
  return () => {
    dialog.removeEventListener('keydown', goRound);
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
};
