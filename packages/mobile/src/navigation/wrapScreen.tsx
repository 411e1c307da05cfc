import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import * as SplashScreen from 'expo-splash-screen';
import { type ReactElement, use, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { unknownErrorText } from '@/core/http/errorTexts';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import type { BackButtonParams } from './params';
import { resetNavigationToHome } from './resets';

const t = translate('alerts.default.buttons');

const styles = StyleSheet.create({ text: { marginVertical: 20 } });

/**
 * Replaces a screen that failed to render. Renders the screen again when the customer returns to it, with a new catalogue
 * and configuration, because the old ones may have caused the error.
 */
function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const hasHeader = Boolean(use(HeaderHeightContext));
  const { hideBackButton = false }: BackButtonParams = useRoute().params ?? {};
  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);
  const dispatch = useAppDispatch();
  const [isRetrying, setIsRetrying] = useState(false);

  const retry = useCallback(async () => {
    setIsRetrying(true);
    await Promise.all([dispatch(actions.universes.fetch()), dispatch(actions.config.fetch())]);
    onRetry();
  }, [dispatch, onRetry]);

  useEffect(() => {
    // If the error happened during the launch, the splash screen is still visible.
    SplashScreen.hide();
    // A cached response may have caused the error.
    queryClient.removeQueries({ type: 'inactive' });
    queryClient.invalidateQueries();
  }, []);

  useEffect(() => {
    if (isFocused && !wasFocused.current) retry();
    wasFocused.current = isFocused;
  }, [isFocused, retry]);

  // A screen hides its back button when the previous steps are over.
  const leave = () => (hideBackButton ? navigation.dispatch(resetNavigationToHome()) : navigation.goBack());
  const button = navigation.canGoBack()
    ? { children: t('screens.main_container.back_title'), onPress: leave }
    : { children: t('.retry'), onPress: retry };
  if (isRetrying) return <ScreenLoader />;
  return (
    <ScreenLayout>
      <Alert type="error" content={unknownErrorText()} style={styles.text} />
      {hasHeader && !hideBackButton ? null : <Button variant="secondary" {...button} />}
    </ScreenLayout>
  );
}

/** Catches the rendering errors of one screen, so that the others still work. */
export const wrapScreen = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary renderError={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
