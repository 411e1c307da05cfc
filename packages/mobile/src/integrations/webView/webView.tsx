import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview';
import { isIOS } from '@/core/config/device';
import { networkErrorText, unknownErrorText } from '@/core/http/errorTexts';
import { isSameOrigin } from '@/core/http/url';
import { useAppLinks } from './useAppLinks';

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
