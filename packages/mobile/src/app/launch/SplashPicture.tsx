import { Image, StyleSheet, View } from 'react-native';
import splashPicture from '@/ui/images/assets/launch/splash.png';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Same size as on the native splash screen: see `plugins/nativePlugins.ts`.
  picture: { width: 120, height: 120 },
});

/** Replaces the native splash screen after it was hidden, and looks the same. */
export const SplashPicture = () => (
  <View style={styles.screen}>
    <Image source={splashPicture} style={styles.picture} />
  </View>
);
