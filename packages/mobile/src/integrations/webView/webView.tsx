import { type Ref, useImperativeHandle, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview';
import { isIOS } from '@/core/config/device';
import { networkErrorText, unknownErrorText } from '@/core/http/errorTexts';
import { isSameOrigin } from '@/core/http/url';
import { openOtherApp } from '@/integrations/browser/openAddress';

/** Also includes the addresses of frames that a page fills itself. */
const PAGE_SCHEMES = /^(https?|about|blob|data):/i;
/** Long enough for a page that sends a request before it opens the app of a bank. */
const TAP_LIFETIME_MS = 5000;

/** Without this list, the web view opens links to other apps itself, even without a tap. */
const ALL_ORIGINS = ['*'];

/** Props for a web view whose pages can open other apps, such as the email app, but only after a tap. */
const useAppLinks = () => {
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

export type WebViewHandle = { goBack: () => void };
export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Sent with the request of the page itself. */
  headers: Record<string, string>;
  /** Called with the messages that pages of the same site post. Messages from other sites are ignored. */
  onMessage: (text: string) => void;
  onHistoryChange?: (canGoBack: boolean) => void;
  /** Called with an error message for the customer when the page can't be loaded. */
  onFail?: (message: string) => void;
  testID?: string;
};

export function WebView({ ref, url, headers, onMessage, onHistoryChange, onFail, testID }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const appLinks = useAppLinks();
  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    if (isSameOrigin(nativeEvent.url, url)) onMessage(nativeEvent.data);
  };
  return (
    <NativeWebView<object>
      ref={view}
      source={{ uri: url, headers }}
      // On iOS, web views have their own cookie store, where the previous customer would stay signed in. An incognito
      // view starts with an empty store, and copies the current session from the app's cookies. On Android, web views
      // and the app share one store, which an incognito view would empty.
      incognito={isIOS()}
      sharedCookiesEnabled
      {...appLinks}
      onMessage={receive}
      onNavigationStateChange={({ canGoBack }) => onHistoryChange?.(canGoBack)}
      // On Android, only this event reports when a script changes the page's address.
      onLoadProgress={({ nativeEvent }) => {
        if (nativeEvent.progress === 1) onHistoryChange?.(nativeEvent.canGoBack);
      }}
      onError={() => onFail?.(networkErrorText())}
      // A status below 500 can be a form with validation errors: keep the page visible.
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode >= 500) onFail?.(unknownErrorText());
      }}
      testID={testID}
    />
  );
}
