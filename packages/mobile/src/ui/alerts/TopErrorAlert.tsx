import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { Alert } from './Alert';
import type { AlertContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';

/** Why the last try failed, above everything else that scrolls: whoever has scrolled down is taken there. */
export function TopErrorAlert({ errors }: { errors: AlertContent }) {
  const hasFailed = getAlertLines(errors).length > 0;
  useScrollToTopWhen(hasFailed && errors);
  return hasFailed ? <Alert type="error" content={errors} /> : null;
}
