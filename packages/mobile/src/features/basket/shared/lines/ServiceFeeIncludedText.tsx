/*
 * A right-aligned, muted note that the service fee is included, placed under the amounts, whose
 * right edge it follows.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('basket');

const styles = StyleSheet.create({ text: { textAlign: 'right' } });

export const ServiceFeeIncludedText = () => (
  <Text.SM color={colors.ink50} style={styles.text}>
    {t('.service_fee_included')}
  </Text.SM>
);
