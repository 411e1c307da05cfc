import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { Alert } from './Alert';
import type { AlertContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';

/** Shows errors at the top of a scroll view, and scrolls up to them. */
export function TopErrorAlert({ errors }: { errors: AlertContent }) {
  const hasFailed = getAlertLines(errors).length > 0;
  useScrollToTopWhen(hasFailed && errors);
  return hasFailed ? <Alert type="error" content={errors} /> : null;
}
