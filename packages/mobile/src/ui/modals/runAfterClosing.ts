import { isIOS } from '@/core/config/device';

/** The duration of the closing animation on iOS. */
const CLOSING_MS = 500;

/** Calls back when another modal can open. On iOS, this is only possible after the previous one has closed. */
export const runAfterClosing = (callback: () => void) => {
  if (isIOS()) setTimeout(callback, CLOSING_MS);
  else callback();
};
