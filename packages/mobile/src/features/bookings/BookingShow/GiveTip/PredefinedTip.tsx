import { StyleSheet } from 'react-native';
import { formatTip } from '@/features/basket/shared/wellness/tips';
import { CheckboxWrapper } from '@/ui/choices/Checkbox';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const PREDEFINED_TIP_SIZE = 80;

type PredefinedTipProps = {
  /** In euros or pounds. */
  value: string;
  emoji: string;
  isSelected: boolean;
  setAmount: (amount: string) => void;
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PREDEFINED_TIP_SIZE,
    height: PREDEFINED_TIP_SIZE,
    borderRadius: PREDEFINED_TIP_SIZE / 2,
    borderWidth: 1,
    borderColor: colors.ink20,
    backgroundColor: colors.white100,
  },
  selected: { borderColor: colors.primary100, backgroundColor: colors.primary100 },
});

export const PredefinedTip = ({ value, emoji, isSelected, setAmount }: PredefinedTipProps) => {
  const label = formatTip(Number(value) * 100);
  return (
    <CheckboxWrapper
      checked={isSelected}
      label={label}
      onPress={() => setAmount(value)}
      style={[styles.circle, isSelected && styles.selected]}
    >
      <Text.LG role="img" aria-label={emoji}>
        {emoji}
      </Text.LG>
      <Text.MDBold color={isSelected ? colors.white100 : undefined}>{label}</Text.MDBold>
    </CheckboxWrapper>
  );
};
