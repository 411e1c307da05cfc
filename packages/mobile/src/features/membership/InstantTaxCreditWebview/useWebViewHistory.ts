import { useEffect, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/data/config/device';
import type { WebViewHandle } from '@/integrations/webView/webView';

/** Android's back button goes back a page, as long as there is one. */
export const useWebViewHistory = () => {
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // The latest listener is asked first: before the one of the screen, which lets nobody out.
  useEffect(() => {
    if (!isAndroid() || !canGoBack) return;
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      webView.current?.goBack();
      return true;
    });
    return remove;
  }, [canGoBack]);

  return { webView, onHistoryChange: setCanGoBack };
};
