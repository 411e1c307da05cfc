import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({
  card: {
    width: 40,
    height: 25,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.ink120,
    backgroundColor: colors.white100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** The Apple Pay logo. Its letters ignore the text size that the customer has set on the phone. */
export const ApplePayMark = () => (
  <View role="presentation" aria-hidden style={styles.card}>
    <Icon name="apple" size={13} color={colors.ink120} />
    <Text.XS allowFontScaling={false} color={colors.ink120}>
      Pay
    </Text.XS>
  </View>
);
