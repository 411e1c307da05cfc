import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import type { ButtonVariant } from '@/ui/buttons/buttonConfig';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { alertModalStyles } from './alertModalStyles';

/** The props of a button in a dialog. The dialog sets the size and the width. */
export type ButtonConfig = ButtonProps & { children: string; onPress: () => void };

const MIN_WIDTH = 110;

const styles = StyleSheet.create({ sameHeight: { flexGrow: 1 } });

type ModalButtonProps = {
  config: ButtonConfig;
  defaultVariant: ButtonVariant;
  /** There are two buttons, which fill the row together. Enlarged, each may need its own row. */
  isInPair: boolean;
};

export const ModalButton = ({ config, defaultVariant, isInPair }: ModalButtonProps) => {
  const column = useColumnStyle(MIN_WIDTH);
  return (
    <View style={[alertModalStyles.button, isInPair && column]}>
      <Button
        {...config}
        variant={config.variant ?? defaultVariant}
        hasFullWidth={isInPair}
        size="lg"
        style={[styles.sameHeight, config.style]}
      />
    </View>
  );
};
