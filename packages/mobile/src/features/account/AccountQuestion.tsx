import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/typography/Text';

type AccountQuestionProps = { question: string; link: string; onPress: () => void };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 5,
    marginVertical: 20,
  },
});

/** Leads whoever took the wrong way, to an account or without one, to the other. */
export const AccountQuestion = ({ question, link, onPress }: AccountQuestionProps) => (
  <View style={styles.row}>
    <Text>{question}</Text>
    <TextButton onPress={onPress}>{link}</TextButton>
  </View>
);
