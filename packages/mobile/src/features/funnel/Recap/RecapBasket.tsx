import { StyleSheet, View } from 'react-native';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import type { BasketScreenProps } from '@/features/basket/shared/Basket/basketScreenProps';

/** Cancels the basket's own margins, so that it lines up with the rest of the screen. */
const styles = StyleSheet.create({ basket: { marginHorizontal: -5 } });

export const RecapBasket = (basketScreenProps: BasketScreenProps) => (
  <View style={styles.basket}>
    <Basket {...basketScreenProps} scrollable={false} withTitle={false} />
  </View>
);
