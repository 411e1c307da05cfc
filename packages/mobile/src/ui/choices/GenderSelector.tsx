import { formatSalutation } from '@tolvik/common/format/words';
import { GENDERS } from '@tolvik/common/genders';
import type { Salutation } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { Radio } from './Radio';

type GenderSelectorProps = {
  selected?: Salutation;
  onSelect?: (salutation: Salutation) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 15, gap: 20 },
  text: { marginLeft: 15, alignSelf: 'center' },
});

export const GenderSelector = memo(function GenderSelector({
  selected,
  onSelect,
  style,
}: GenderSelectorProps) {
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {GENDERS.map(({ key, value }) => (
        <Radio
          key={key}
          selected={value === selected}
          onPress={() => onSelect?.(value)}
          label={formatSalutation(value)}
        >
          <Text.MDMedium style={styles.text}>{formatSalutation(value)}</Text.MDMedium>
        </Radio>
      ))}
    </View>
  );
});
