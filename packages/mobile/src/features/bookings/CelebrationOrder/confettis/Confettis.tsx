import { StyleSheet, View } from 'react-native';
import { Confetti } from './Confetti';

const PIECES = Array.from({ length: 60 }, (_, index) => index);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});

/** Covers the whole screen, but lets presses through. */
export const Confettis = () => (
  <View aria-hidden style={styles.layer} testID="confettis">
    {PIECES.map((index) => (
      <Confetti key={index} index={index} />
    ))}
  </View>
);
