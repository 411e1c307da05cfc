import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { TimeSelect } from '../TimeSelect';

const styles = StyleSheet.create({ column: { flexGrow: 1, flexShrink: 1, gap: 5 } });

/** Of the label. With less room, the second field moves below the first. */
const MIN_WIDTH = 120;

type TimeChoiceProps = {
  name: string;
  label: string;
  choices: string[];
  value: string | null;
  onChange: (time: string | null) => void;
  error?: string;
};

export const TimeChoice = ({ label, error, ...field }: TimeChoiceProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.column, { flexBasis: MIN_WIDTH * fontScale }]}>
      <TimeSelect {...field} placeholder={label} error={Boolean(error)} />
      {error ? (
        <Text.SMBold centered color={colors.error100} aria-live="polite">
          {error.trim()}
        </Text.SMBold>
      ) : null}
    </View>
  );
};
