import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { TimeSelect } from '../TimeSelect';

const styles = StyleSheet.create({ column: { gap: 5 } });

const LABEL_WIDTH = 120;

type TimeChoiceProps = {
  name: string;
  label: string;
  choices: string[];
  value: string | null;
  onChange: (time: string | null) => void;
  error?: string;
};

export const TimeChoice = ({ label, error = '', ...field }: TimeChoiceProps) => {
  const announcement = useAnnouncement(error);
  return (
    <View style={[styles.column, useColumnStyle(LABEL_WIDTH)]}>
      <TimeSelect {...field} placeholder={label} error={Boolean(error)} />
      {error ? (
        <Text.SMBold centered color={colors.error100} {...announcement}>
          {error.trim()}
        </Text.SMBold>
      ) : null}
    </View>
  );
};
