import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/data/config/device';
import type { WebViewHandle } from '@/integrations/webView/webView';

/** Android's back button goes back a page, as long as there is one. */
export const useWebViewHistory = () => {
  const webView = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);

  useEffect(() => {
    if (!isAndroid()) return;
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      if (canGoBack.current) webView.current?.goBack();
      return canGoBack.current;
    });
    return remove;
  }, []);

  const onHistoryChange = (isPossible: boolean) => {
    canGoBack.current = isPossible;
  };
  return { webView, onHistoryChange };
};
