import type { StyleProp, ViewStyle } from 'react-native';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { Alert } from './Alert';
import type { AlertContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';

type TopErrorAlertProps = { errors: AlertContent; style?: StyleProp<ViewStyle> };

/** Shows errors at the top of a scroll view, and scrolls up to new ones. Renders nothing if there are none. */
export function TopErrorAlert({ errors, style }: TopErrorAlertProps) {
  const text = getAlertLines(errors).join('\n');
  useScrollToTopWhen(text);
  return text ? <Alert type="error" content={errors} style={style} /> : null;
}
