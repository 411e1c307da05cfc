import { StyleSheet, View, type ViewProps } from 'react-native';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import type { InputVariant } from './getInputColors';
import { INPUT_BORDER_RADIUS, INPUT_BORDER_WIDTH } from './inputMetrics';

export type InputError = string | boolean | null;

type MessageProps = { id?: string; error?: InputError; message?: string; isFocused?: boolean };

const styles = StyleSheet.create({
  message: { marginTop: 3, marginLeft: INPUT_BORDER_WIDTH },
  // Screen readers in browsers still read a hidden message when the field gets the focus.
  hidden: { display: 'none' },
  errorTab: {
    paddingRight: 3,
    paddingBottom: 4,
    paddingLeft: 19,
    backgroundColor: colors.error100,
    borderBottomLeftRadius: INPUT_BORDER_RADIUS,
    borderBottomRightRadius: INPUT_BORDER_RADIUS,
  },
});

const isErrorText = (error?: InputError): error is string => typeof error === 'string' && error.length > 0;

/** Marks a field as invalid for screen readers, and refers to its error message. Has an effect in browsers only. */
export const getAriaErrorProps = (error: InputError | undefined, messageId: string) =>
  error ? { 'aria-invalid': true, 'aria-describedby': messageId } : undefined;

/** An error is attached to the frame of the field, which then has square bottom corners. */
function TransparentBottomMessage({
  id,
  error,
  message,
  isFocused,
  ...announcement
}: MessageProps & Pick<ViewProps, 'aria-live'>) {
  if (!isErrorText(error))
    return message ? (
      <Text.SMMedium color={colors.white100} style={styles.message}>
        {message}
      </Text.SMMedium>
    ) : null;
  return (
    <View id={id} {...announcement} style={[styles.errorTab, isFocused && styles.hidden]}>
      <Text.XSBold color={colors.white100}>{error}</Text.XSBold>
    </View>
  );
}

export function BottomMessage({ variant, ...messageProps }: MessageProps & { variant?: InputVariant }) {
  const { id, error, message, isFocused } = messageProps;
  // While the field has the focus, its error is hidden.
  const announcement = useAnnouncement(isErrorText(error) && !isFocused ? error : '');
  if (variant === 'transparent') return <TransparentBottomMessage {...messageProps} {...announcement} />;
  if (!isErrorText(error))
    return message ? (
      <Text.XS color={colors.ink50} style={styles.message}>
        {message}
      </Text.XS>
    ) : null;
  return (
    <Text.XS
      id={id}
      {...announcement}
      color={colors.error100}
      style={[styles.message, isFocused && styles.hidden]}
    >
      {error}
    </Text.XS>
  );
}
