import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Text } from '@/ui/typography/Text';
import type { PanelProps } from './panelProps';

const styles = StyleSheet.create({ button: { alignItems: 'center', gap: 5 } });

type CancelButtonProps = Omit<ButtonProps, 'size'> &
  Pick<PanelProps, 'actions'> & { textBelowButton?: string };

/** The main button of a panel. It either cancels the booking or offers an alternative. */
export const CancelButton = ({ actions, textBelowButton, ...button }: CancelButtonProps) => (
  <View style={styles.button}>
    <Button {...button} size="lg" isDisabled={button.isDisabled || (actions.isBusy && !button.isLoading)} />
    {textBelowButton ? <Text.SM centered>{textBelowButton}</Text.SM> : null}
  </View>
);
