import { useEffect, useRef, useState } from 'react';
import type { WebViewHandle } from '@/integrations/webView/webView';
import { onBackButton } from '@/navigation/onBackButton';

/** Lets Android's back button go back in the history of the web page. */
export const useWebViewHistory = () => {
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // Android calls the latest listener first, so this runs before `useIgnoreBackButton` of the screen.
  useEffect(() => {
    if (!canGoBack) return;
    return onBackButton(() => {
      webView.current?.goBack();
      return true;
    });
  }, [canGoBack]);

  return { webView, onHistoryChange: setCanGoBack };
};
