import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { isProduction } from '@/core/config/environment';
import { unknownErrorText } from '@/core/http/errorTexts';
import { routesSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { WebView } from '@/integrations/webView/webView';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { useCustomerAreaCookie } from './useCustomerAreaCookie';
import { useWebViewHistory } from './useWebViewHistory';

const t = translate('alerts.default.buttons');

/** The cookie contains the customer's session. Staging websites also require basic authentication. */
const getPageHeaders = (cookie: string): Record<string, string> => {
  const credentials = buildConfig.STAGING_HTTP_AUTH_CREDENTIALS;
  return {
    Cookie: cookie,
    ...(!isProduction() && { Authorization: `Basic ${btoa(credentials)}` }),
  };
};

const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 } });

type PageLoadErrorProps = { error: unknown; onRetry: () => void; onLeave: () => void };

/** Shown if the page can't be opened. Includes a back button, because the screen has no header. */
const PageLoadError = ({ error, onRetry, onLeave }: PageLoadErrorProps) => (
  <View style={styles.column}>
    <Alert type="error" content={getAlertLines(error)} />
    <Button size="lg" hasFullWidth onPress={onRetry}>
      {t('.retry')}
    </Button>
    <TextButton centered onPress={onLeave}>
      {t('screens.main_container.back_title')}
    </TextButton>
  </View>
);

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

  if (error || !customerArea)
    return <PageLoadError error={error ?? unknownErrorText()} onRetry={retry} onLeave={onLeave} />;
  if (!cookie) return <ScreenLoader />;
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
