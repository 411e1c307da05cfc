const followWithEnter = ({ nativeEvent }: { nativeEvent: object }) => {
  if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== 'Enter' || nativeEvent.repeat) return;
  if (nativeEvent.target instanceof HTMLElement) nativeEvent.target.click();
};

/** Puts a text that can be pressed within reach of the keyboard. */
export const linkKeys = { tabIndex: 0, onKeyDown: followWithEnter } as const;
