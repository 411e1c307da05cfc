/*
 * Sets a title, exposed as a heading to screen readers, 5 points above its text.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ paragraph: { gap: 5 } });

export const Paragraph = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.paragraph}>
    <Text.MDBold role="heading">{title}</Text.MDBold>
    <Text>{text}</Text>
  </View>
);
