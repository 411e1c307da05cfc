import { StyleSheet, View } from 'react-native';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import type { ScreenInputs } from '@/features/basket/shared/Basket/screenInputs';

/** The basket has small margins of its own: its lines end with those of the screen. */
const styles = StyleSheet.create({ basket: { marginHorizontal: -5 } });

export const RecapBasket = (screenInputs: ScreenInputs) => (
  <View style={styles.basket}>
    <Basket {...screenInputs} scrollable={false} withTitle={false} />
  </View>
);
