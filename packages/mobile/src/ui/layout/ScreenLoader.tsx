import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
});

/** Fills a screen until its first answer is there. */
export const ScreenLoader = () => (
  <View style={styles.screen}>
    <ActivityIndicator size="large" color={colors.primary100} aria-label={t('.loading')} />
  </View>
);
