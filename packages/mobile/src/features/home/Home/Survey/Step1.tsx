import { StyleSheet, View } from 'react-native';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Text } from '@/ui/typography/Text';

const SCORES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, marginTop: 5 },
  end: { flexShrink: 1 },
});

type Step1Props = {
  score: number;
  setScore: (score: number) => void;
  /** Labels below the lowest and the highest score. */
  leftText: string;
  rightText: string;
};

export const Step1 = ({ score, setScore, leftText, rightText }: Step1Props) => (
  <View>
    <RadioButtons<number> options={SCORES} selected={score} onSelect={setScore} />
    <View style={styles.ends}>
      <Text.SM style={styles.end}>{leftText}</Text.SM>
      <Text.SM style={styles.end}>{rightText}</Text.SM>
    </View>
  </View>
);
