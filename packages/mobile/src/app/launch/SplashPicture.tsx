import { Image, StyleSheet, View } from 'react-native';
import splashPicture from '@/ui/images/assets/launch/splash.png';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // As wide as `plugins/nativePlugins.ts` makes it on the splash screen.
  picture: { width: 120, height: 120 },
});

/** The same as the splash screen, for when that one had to go. */
export const SplashPicture = () => (
  <View style={styles.screen}>
    <Image source={splashPicture} style={styles.picture} />
  </View>
);
