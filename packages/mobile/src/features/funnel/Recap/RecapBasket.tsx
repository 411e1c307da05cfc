import { StyleSheet, View } from 'react-native';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import type { BasketScreenProps } from '@/features/basket/shared/Basket/basketScreenProps';

/** The basket has small margins of its own: its lines end with those of the screen. */
const styles = StyleSheet.create({ basket: { marginHorizontal: -5 } });

export const RecapBasket = (basketScreenProps: BasketScreenProps) => (
  <View style={styles.basket}>
    <Basket {...basketScreenProps} scrollable={false} withTitle={false} />
  </View>
);
