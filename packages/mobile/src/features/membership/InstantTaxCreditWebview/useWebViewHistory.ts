import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { WebViewHandle } from '@/integrations/webView/webView';
import { onBackButton } from '@/navigation/backButton';

/** Android's back button goes back in the history of the web page, but never leaves the screen. */
export const useWebViewHistory = () => {
  const webView = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);

  const onHistoryChange = useCallback((value: boolean) => {
    canGoBack.current = value;
  }, []);

  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (canGoBack.current) webView.current?.goBack();
          return true;
        }),
      [],
    ),
  );

  return { webView, onHistoryChange };
};
