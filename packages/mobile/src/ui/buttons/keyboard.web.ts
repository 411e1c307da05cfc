const pressOnEnter = ({ nativeEvent }: { nativeEvent: object }) => {
  if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== 'Enter' || nativeEvent.repeat) return;
  if (nativeEvent.target instanceof HTMLElement) nativeEvent.target.click();
};

/** Lets the Tab key focus a text that can be pressed, and the Enter key press it. */
export const linkKeyboardProps = { tabIndex: 0, onKeyDown: pressOnEnter } as const;

const CHECKABLE_ROLES = ['checkbox', 'radio', 'switch'];

/** Lets the space bar press checkboxes, radio buttons and switches. React Native Web supports only buttons. */
export const pressOnSpaceKey = ({ nativeEvent }: { nativeEvent: object }) => {
  if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== ' ') return;
  const { target, defaultPrevented, repeat } = nativeEvent;
  if (defaultPrevented || !(target instanceof HTMLElement)) return;
  if (!CHECKABLE_ROLES.includes(target.getAttribute('role') ?? '')) return;
  // Otherwise the page scrolls, and the pressable elements around this one handle the key too.
  nativeEvent.preventDefault();
  if (!repeat) target.click();
};
