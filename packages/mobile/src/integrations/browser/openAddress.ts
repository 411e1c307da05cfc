import { browser } from '@/integrations/browser/browser';
import { tryOrReport } from '@/integrations/tryOrReport';

const hasScheme = (address: unknown, schemes: string[]): address is string =>
  typeof address === 'string' &&
  schemes.includes(/^\s*([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase() ?? '');

export const isWebPage = (address: unknown): address is string => hasScheme(address, ['http', 'https']);

/** For addresses from the server: opens web pages only, so that an address can't start another app. */
export const openWebPage = (address: unknown) => {
  if (isWebPage(address)) tryOrReport(() => browser.open(address));
};

/** For links on web pages that other apps open, such as the app of a bank. Call it only after a tap. */
export const openOtherApp = (address: string) => tryOrReport(() => browser.open(address));

const DOUBLE_PRESS_MS = 500;

let lastLink = { address: '', time: Number.NEGATIVE_INFINITY };

/** For links inside texts, which can also be email addresses or phone numbers. A double press opens them once. */
export const openTextLink = (address: unknown) => {
  if (!hasScheme(address, ['http', 'https', 'mailto', 'tel'])) return;
  const time = performance.now();
  if (address === lastLink.address && time - lastLink.time < DOUBLE_PRESS_MS) return;
  lastLink = { address, time };
  tryOrReport(() => browser.open(address));
};
