import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('base');

const styles = StyleSheet.create({
  sticker: {
    paddingVertical: 1,
    paddingHorizontal: 4,
    zIndex: 1,
    elevation: 1,
    transform: [{ rotate: '-6deg' }],
  },
});

export const NewItemSticker = ({ color = colors.primary100 }: { color?: string }) => (
  <View style={[styles.sticker, { backgroundColor: color }]}>
    <Text.XSBold color={colors.white100}>{t('.new')}</Text.XSBold>
  </View>
);
