import { StyleSheet, View } from 'react-native';
import { Select } from '@/ui/inputs/Select';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ column: { flex: 1, gap: 5 } });

type TimeChoiceProps = {
  name: string;
  label: string;
  choices: string[];
  value: string | null;
  onChange: (time: string | null) => void;
  error?: string;
};

export const TimeChoice = ({ name, label, choices, value, onChange, error }: TimeChoiceProps) => (
  <View style={styles.column}>
    <Select
      name={name}
      placeholder={label}
      hasMargin={false}
      hasChevron={false}
      options={choices.map((time) => ({ label: time, value: time }))}
      value={value}
      // Another day may no longer offer it.
      text={value ?? ''}
      onChange={(time) => onChange(time || null)}
      error={Boolean(error)}
    />
    {error ? (
      <Text.SMBold centered color={colors.error100} aria-live="polite">
        {error.trim()}
      </Text.SMBold>
    ) : null}
  </View>
);
