/*
 * Shows the first name of a pro beside a person icon. The row has a top margin of 10, which the
 * caller's `style` can override because it comes later.
 */
import { translate } from '@tolvik/common/texts/translate';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { IconRow } from './IconRow';

const t = translate('components.booking_preview');

const styles = StyleSheet.create({ line: { marginTop: 10 } });

type ProProps = { pro: { first_name: string }; style?: StyleProp<ViewStyle> };

export const Pro = ({ pro, style }: ProProps) => (
  <IconRow icon="person-filled" style={[styles.line, style]}>
    <Text.SM>{t('.pro', { proFirstName: pro.first_name })}</Text.SM>
  </IconRow>
);
