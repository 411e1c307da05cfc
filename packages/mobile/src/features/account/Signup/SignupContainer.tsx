import { type ReactNode, type RefObject, useEffect } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';

type SignupContainerProps = {
  title: string;
  subtitle?: string;
  errors: string[];
  scrollView: RefObject<ScrollViewInstance | null>;
  children: ReactNode;
};

/** The frame of the sign-up screens. What went wrong stands above the fields, and is scrolled to. */
export function SignupContainer({ title, subtitle, errors, scrollView, children }: SignupContainerProps) {
  const hasErrors = errors.length > 0;

  useEffect(() => {
    if (hasErrors) scrollView.current?.scrollTo({ y: 0 });
  }, [hasErrors, scrollView]);

  return (
    <ScreenLayout ref={scrollView} title={title} text={subtitle}>
      {hasErrors ? <Alert type="error" content={errors} style={styles.alert} /> : null}
      {children}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: 20 } });
