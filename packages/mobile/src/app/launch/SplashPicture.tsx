import { Image, StyleSheet, View } from 'react-native';
import splashPicture from '@/ui/images/assets/launch/splash.png';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Same size as on the native splash screen: see `plugins/nativePlugins.ts`.
  picture: { width: 120, height: 120 },
});

/** Looks like the native splash screen, for use after that one was hidden. */
export const SplashPicture = () => (
  <View style={styles.screen}>
    <Image source={splashPicture} style={styles.picture} />
  </View>
);
