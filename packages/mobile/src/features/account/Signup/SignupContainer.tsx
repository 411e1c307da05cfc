import { type ReactNode, type RefObject, useEffect } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { FormErrors } from '../FormErrors';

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
      <FormErrors errors={errors} />
      {children}
    </ScreenLayout>
  );
}
