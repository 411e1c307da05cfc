import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import type { ButtonVariant } from '@/ui/buttons/buttonConfig';
import { alertModalStyles } from './alertModalStyles';

/** The props of a button in a dialog. The dialog sets the size and the width. */
export type ButtonConfig = ButtonProps & { children: string; onPress: () => void };

const styles = StyleSheet.create({ sameHeight: { flexGrow: 1 } });

type ModalButtonProps = {
  config: ButtonConfig;
  defaultVariant: ButtonVariant;
  /** There are two buttons side by side, which fill the row together. */
  isInPair: boolean;
};

export const ModalButton = ({ config, defaultVariant, isInPair }: ModalButtonProps) => (
  <View style={[alertModalStyles.button, isInPair && alertModalStyles.buttonFull]}>
    <Button
      {...config}
      variant={config.variant ?? defaultVariant}
      hasFullWidth={isInPair}
      size="lg"
      style={[styles.sameHeight, config.style]}
    />
  </View>
);
