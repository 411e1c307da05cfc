import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Loader, type LoaderProps } from './Loader';

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
});

/** Fills a screen while its first request is pending. */
export const ScreenLoader = (props: LoaderProps) => (
  <View style={styles.screen}>
    <Loader {...props} />
  </View>
);
