import { useCallback } from 'react';
import { routesSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { WebView } from '@/integrations/webView/webView';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { getPageHeaders } from './getPageHeaders';
import { PageLoadError } from './PageLoadError';
import { useCustomerAreaCookie } from './useCustomerAreaCookie';
import { useWebViewHistory } from './useWebViewHistory';

export type ExitEvent = { message: string; callback: () => void };

type AuthenticatedWebviewProps = {
  /** Starts with "/", and may contain a query string. */
  path: string;
  /** The messages that the page can send to the app. */
  exitEvents: ExitEvent[];
  onLeave: () => void;
};

/** Opens a page of the website's customer area with the customer's session. */
export function AuthenticatedWebview({ path, exitEvents, onLeave }: AuthenticatedWebviewProps) {
  const customerArea = useAppSelector(routesSelector)?.customer_area;
  const { cookie, error, fail, retry } = useCustomerAreaCookie();
  const { webView, onHistoryChange } = useWebViewHistory();
  const onMessage = useCallback(
    (text: string) => exitEvents.find(({ message }) => message === text)?.callback(),
    [exitEvents],
  );

  if (error) return <PageLoadError error={error} onRetry={retry} onLeave={onLeave} />;
  if (!cookie || !customerArea) return <ScreenLoader />;
  return (
    <WebView
      ref={webView}
      url={customerArea + path}
      headers={getPageHeaders(cookie)}
      onMessage={onMessage}
      onHistoryChange={onHistoryChange}
      onFail={fail}
      testID="web-cst-webview"
    />
  );
}
