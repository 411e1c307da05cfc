/** React Native's `currentlyFocusedInput` does not exist in browsers. */
export const getFocusedField = () => document.activeElement;
