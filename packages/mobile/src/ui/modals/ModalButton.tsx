import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import type { ButtonVariant } from '@/ui/buttons/buttonConfig';
import { alertModalStyles } from './alertModalStyles';

/** What a screen says of a button that a dialog draws: the dialog itself decides on its size and width. */
export type ButtonConfig = ButtonProps & { children: string; onPress: () => void };

const styles = StyleSheet.create({ asHighAsTheOther: { flexGrow: 1 } });

type ModalButtonProps = { config: ButtonConfig; defaultVariant: ButtonVariant; isHalf: boolean };

export const ModalButton = ({ config, defaultVariant, isHalf }: ModalButtonProps) => (
  <View style={[alertModalStyles.button, isHalf && alertModalStyles.buttonFull]}>
    <Button
      {...config}
      variant={config.variant ?? defaultVariant}
      hasFullWidth={isHalf}
      size="lg"
      style={[styles.asHighAsTheOther, config.style]}
    />
  </View>
);
