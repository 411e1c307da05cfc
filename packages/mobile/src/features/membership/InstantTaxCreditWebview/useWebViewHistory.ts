import { useEffect, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/data/config/device';
import type { WebViewHandle } from '@/integrations/webView/webView';

/** Lets Android's back button go back in the history of the web page. */
export const useWebViewHistory = () => {
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // Android calls the latest listener first, so this runs before `useIgnoreBackButton` of the screen.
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
