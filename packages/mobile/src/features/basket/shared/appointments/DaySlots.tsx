import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { ListItem } from '@/ui/cards/ListItem';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Day, Slots } from '../lines/containers';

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

const Slot = memo(function Slot({ text, isPrimary = false, label, width }: SlotProps) {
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

type DaySlotsProps = {
  day: string;
  slots: { text: string; label: string; isPrimary?: boolean }[];
  slotWidth: number;
};

export const DaySlots = ({ day, slots, slotWidth }: DaySlotsProps) => (
  <Day>
    <ListItem>
      <Text.MDBold style={{ flexShrink: 1 }}>{day}</Text.MDBold>
    </ListItem>
    <Slots>
      {slots.map((slot) => (
        <Slot key={slot.label} {...slot} width={slotWidth} />
      ))}
    </Slots>
  </Day>
);
