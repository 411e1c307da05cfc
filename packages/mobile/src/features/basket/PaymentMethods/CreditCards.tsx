import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { Loader } from '@/ui/layout/Loader';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { CreditCard, type CreditCardReference } from './CreditCard';

const t = translate('screens.credit_cards');

const MARGIN = 20;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  list: { padding: MARGIN, gap: 20 },
});

const getExpDate = ({ exp_month, exp_year }: SavedCreditCard) =>
  t('.exp_date', { exp_month: String(exp_month).padStart(2, '0'), exp_year });

export function CreditCards() {
  const navigation = useMainStackNavigation();
  const { bottom } = useSafeAreaInsets();
  const { creditCards, creditCardsError } = useFetchCreditCards();
  const askToRemove = useCallback(
    (card: CreditCardReference) => navigation.navigate('DeleteCreditCardModal', card),
    [navigation],
  );

  if (creditCardsError) {
    return (
      <View style={[styles.screen, styles.list]} testID="credit-cards-data-loaded">
        <Alert type="error" content={creditCardsError} />
      </View>
    );
  }
  if (!creditCards) {
    return (
      <View style={[styles.screen, styles.list]}>
        <Loader size="small" testID="credit-cards-data-loading" />
      </View>
    );
  }
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.list, { paddingBottom: MARGIN + bottom }]}
      testID="credit-cards-data-loaded"
    >
      {creditCards.map((card) => (
        <CreditCard
          key={card.stripe_id}
          brand={card.brand}
          expDate={getExpDate(card)}
          last4={card.last_4}
          stripeId={card.stripe_id}
          removable={card.removable}
          onRemove={askToRemove}
        />
      ))}
      {creditCards.length === 0 ? <Text.LG centered>{t('.no_card_yet')}</Text.LG> : null}
      <Button onPress={() => navigation.navigate('AddCreditCardModal')}>{t('.add')}</Button>
    </ScrollView>
  );
}
