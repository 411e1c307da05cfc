import { ListItem } from '@/ui/cards/ListItem';
import { Text } from '@/ui/typography/Text';
import { Day, Slots } from '../lines/containers';
import { Slot } from './Slot';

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
