/*
 * Renders a centred button. A `type` outside the three known variants, or none at all, falls back
 * to 'primary', so the prop can be any string.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';

const VARIANTS = ['primary', 'secondary', 'black'] as const;

const styles = StyleSheet.create({ row: { alignItems: 'center', marginVertical: 20 } });

type CallToActionProps = { label?: string; type?: string; onPress: () => void };

export const CallToAction = ({ label, type, onPress }: CallToActionProps) => (
  <View style={styles.row}>
    <Button size="lg" variant={VARIANTS.find((variant) => variant === type) ?? 'primary'} onPress={onPress}>
      {label}
    </Button>
  </View>
);
