import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Loader } from './Loader';

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
});

/** Fills a screen until its first answer is there. */
export const ScreenLoader = () => (
  <View style={styles.screen}>
    <Loader />
  </View>
);
