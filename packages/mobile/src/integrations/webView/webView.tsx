import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview';
import { isIOS } from '@/data/config/device';
import { networkErrorText, unknownErrorText } from '@/data/http/errorTexts';
import { isSameSite } from '@/data/http/isSameSite';

export type WebViewHandle = { goBack: () => void };
export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Sent with the request of the page itself. */
  headers: Record<string, string>;
  /** A text posted by a page of the same site. Other sites that the customer strays to are not heard. */
  onMessage: (text: string) => void;
  onHistoryChange?: (canGoBack: boolean) => void;
  /** The page can't be loaded. Gets the text to show. */
  onFail?: (message: string) => void;
  testID?: string;
};

export function WebView({ ref, url, headers, onMessage, onHistoryChange, onFail, testID }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    if (isSameSite(nativeEvent.url, url)) onMessage(nativeEvent.data);
  };
  return (
    <NativeWebView<object>
      ref={view}
      source={{ uri: url, headers }}
      // On iPhones, web views have a cookie store of their own, in which the former customer would stay signed in.
      // A private view starts with an empty store and copies today's session from the app's cookies. On Android
      // there is one store for both, which a private view would empty.
      incognito={isIOS()}
      sharedCookiesEnabled
      onMessage={receive}
      onNavigationStateChange={({ canGoBack }) => onHistoryChange?.(canGoBack)}
      // Pages that change their address by script are only seen here on Android.
      onLoadProgress={({ nativeEvent }) => {
        if (nativeEvent.progress === 1) onHistoryChange?.(nativeEvent.canGoBack);
      }}
      onError={() => onFail?.(networkErrorText())}
      // Refused forms come back with their errors, and a status below 500.
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode >= 500) onFail?.(unknownErrorText());
      }}
      testID={testID}
    />
  );
}
