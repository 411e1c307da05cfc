import type { StyleProp, ViewStyle } from 'react-native';
import { Alert } from './Alert';
import type { AlertContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';

type TopErrorAlertProps = { errors: AlertContent; style?: StyleProp<ViewStyle> };

/** Shows errors at the top of a form or a dialog. Renders nothing if there are none. */
export const TopErrorAlert = ({ errors, style }: TopErrorAlertProps) =>
  getAlertLines(errors).length > 0 ? <Alert type="error" content={errors} style={style} /> : null;
