import { useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { openOtherApp } from '@/integrations/browser/openAddress';

/** Also includes the addresses of frames that a page fills itself. */
const PAGE_SCHEMES = /^(https?|about|blob|data):/i;
/** Long enough for a page that sends a request before it opens the app of a bank. */
const TAP_LIFETIME_MS = 5000;

/** Without this list, the web view opens links to other apps itself, even without a tap. */
const ALL_ORIGINS = ['*'];

/** Props for a web view whose pages can open other apps, such as the email app, but only after a tap. */
export const useAppLinks = () => {
  const lastTouch = useRef(Number.NEGATIVE_INFINITY);

  const openAfterTap = async (address: string) => {
    const isTapped = performance.now() - lastTouch.current < TAP_LIFETIME_MS;
    // Screen readers press links without a touch event.
    if (isTapped || (await AccessibilityInfo.isScreenReaderEnabled())) openOtherApp(address);
  };

  return {
    originWhitelist: ALL_ORIGINS,
    onTouchStart: () => {
      lastTouch.current = performance.now();
    },
    onShouldStartLoadWithRequest: ({ url }: { url: string }) => {
      if (PAGE_SCHEMES.test(url)) return true;
      openAfterTap(url);
      return false;
    },
  };
};
