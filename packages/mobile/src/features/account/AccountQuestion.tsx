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

/** Link between the sign-in and the sign-up screens, for customers who opened the wrong one. */
export const AccountQuestion = ({ question, link, onPress }: AccountQuestionProps) => (
  <View style={styles.row}>
    <Text centered>{question}</Text>
    <TextButton centered onPress={onPress}>
      {link}
    </TextButton>
  </View>
);
