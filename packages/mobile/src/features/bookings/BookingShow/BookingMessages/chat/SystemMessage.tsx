import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/ui/html/HtmlText';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import type { ChatMessage } from './chatMessages';

const systemMessageTextStyle = { div: { textAlign: 'center' as const } };

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    maxWidth: '85%',
    marginVertical: 5,
    padding: 15,
    gap: 5,
    borderRadius: 12,
    backgroundColor: colors.ink10,
  },
});

/** A message from Tolvik to both the customer and the pro. */
export const SystemMessage = ({ message }: { message: ChatMessage }) => (
  <View style={styles.box}>
    {message.title ? <Text.MDBold centered>{message.title}</Text.MDBold> : null}
    <HtmlText html={`<div>${message.text}</div>`} tagStyles={systemMessageTextStyle} />
  </View>
);
