import type { StyleProp, ViewStyle } from 'react-native';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { Alert } from './Alert';
import type { AlertContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';

type TopErrorAlertProps = { errors: AlertContent; style?: StyleProp<ViewStyle> };

/** Mounted once for each error, so that the screen does not scroll when one of several errors disappears. */
function ScrollToTop() {
  useScrollToTopWhen(true);
  return null;
}

/** Shows errors at the top of a scroll view, and scrolls up to new ones. Renders nothing if there are none. */
export function TopErrorAlert({ errors, style }: TopErrorAlertProps) {
  const lines = getAlertLines(errors);
  if (lines.length === 0) return null;
  return (
    <>
      {lines.map((line) => (
        <ScrollToTop key={line} />
      ))}
      <Alert type="error" content={errors} style={style} />
    </>
  );
}
