import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { ARROW_SIZE, calendarStyles } from './calendarStyles';

type CalendarArrowProps = { direction: 'left' | 'right'; label: string; onPress: () => void };

export const CalendarArrow = ({ direction, label, onPress }: CalendarArrowProps) => (
  <Press
    role="button"
    aria-label={label}
    feedbackMode="reduceOpacity"
    hitSlop={getHitSlop(ARROW_SIZE)}
    onPress={onPress}
    style={calendarStyles.calendarArrow}
  >
    <Icon name={`arrow-${direction}`} size={18} color={colors.white100} />
  </Press>
);
