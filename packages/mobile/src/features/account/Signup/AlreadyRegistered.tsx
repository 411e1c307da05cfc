import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.signup');

export const AlreadyRegistered = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <Text>{t('.login_question')}</Text>
    <TextButton onPress={onPress}>{t('.login_link')}</TextButton>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 5, marginVertical: 20 },
});
