import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ button: { alignItems: 'center', gap: 5 } });

type CancelButtonProps = Omit<ButtonProps, 'size'> & { textBelowButton?: string };

/** The main way out of a reason, whether it cancels or not. */
export const CancelButton = ({ textBelowButton, ...button }: CancelButtonProps) => (
  <View style={styles.button}>
    <Button {...button} size="lg" />
    {textBelowButton ? <Text.SM centered>{textBelowButton}</Text.SM> : null}
  </View>
);
