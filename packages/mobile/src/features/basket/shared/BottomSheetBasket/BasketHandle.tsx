import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { BASKET_PREVIEW_HANDLE_HEIGHT } from '@/ui/tokens/styles';

const t = translate('components.basket_preview');

const INDICATOR_HEIGHT = 4;

const styles = StyleSheet.create({
  handle: { height: BASKET_PREVIEW_HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'flex-end' },
  indicator: { width: 30, height: INDICATOR_HEIGHT, borderRadius: 4, backgroundColor: colors.a20ink100 },
});

/** Drag handle; also a button for screen readers. */
export const BasketHandle = ({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) => (
  <Press
    role="button"
    aria-expanded={isExpanded}
    aria-label={t(isExpanded ? '.down_arrow_icon_label' : '.up_arrow_icon_label')}
    hitSlop={getHitSlop(BASKET_PREVIEW_HANDLE_HEIGHT)}
    onPress={onPress}
    style={styles.handle}
  >
    <View style={styles.indicator} />
  </Press>
);
