import { StyleSheet } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { useOnClickThrottled } from '@/ui/buttons/useOnClickThrottled';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

export type ActionButtonProps = {
  children: string;
  onPress?: () => void;
  isDisabled?: boolean;
  /** Position in the row of buttons, from 0. */
  buttonIndex: number;
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 15,
    borderLeftWidth: 1,
    borderLeftColor: colors.border,
  },
  first: { borderLeftColor: colors.transparent },
});

export function ActionButton({ children, onPress, isDisabled = false, buttonIndex }: ActionButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  return (
    <Press
      role="button"
      disabled={isDisabled}
      onPress={throttledPress}
      style={[styles.button, buttonIndex === 0 && styles.first]}
    >
      <Text.ButtonMD centered>{children}</Text.ButtonMD>
    </Press>
  );
}
