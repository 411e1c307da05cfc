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

/** Layout of the sign-up screens. Scrolls to the error messages, which are above the fields. */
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
