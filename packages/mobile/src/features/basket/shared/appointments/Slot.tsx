import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type SlotProps = {
  text: string;
  /** The customer's first choice. */
  isPrimary?: boolean;
  /** For screen readers: the day and the hour. */
  label: string;
  width: number;
};

const styles = StyleSheet.create({
  slot: { marginRight: 5, marginBottom: 5 },
  fill: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 2 },
});

export const Slot = memo(function Slot({ text, isPrimary = false, label, width }: SlotProps) {
  return (
    <View accessible role="group" aria-label={label} style={[styles.slot, { width }]}>
      <Gradient colors={isPrimary ? undefined : colors.ink20} style={styles.fill}>
        <Text.SMMedium centered color={isPrimary ? colors.white100 : colors.ink100}>
          {text}
        </Text.SMMedium>
      </Gradient>
    </View>
  );
});
