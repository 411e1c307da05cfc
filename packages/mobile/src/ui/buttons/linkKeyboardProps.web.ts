const pressOnEnter = ({ nativeEvent }: { nativeEvent: object }) => {
  if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== 'Enter' || nativeEvent.repeat) return;
  if (nativeEvent.target instanceof HTMLElement) nativeEvent.target.click();
};

/** Lets the Tab key focus a text that can be pressed, and the Enter key press it. */
export const linkKeyboardProps = { tabIndex: 0, onKeyDown: pressOnEnter } as const;
