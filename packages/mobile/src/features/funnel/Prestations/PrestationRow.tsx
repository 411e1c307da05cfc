/*
 * Shows one service as a row with its texts, a link to the details and a switch that adds or
 * removes it. The row and the switch share one press handler, which either changes the basket or
 * first asks for a duration. The row keeps no state: whether it is checked follows from the
 * selected prop, so a press shows only once the parent passes a new value.
 */
import { isBonus } from '@tolvik/common/catalogue/prestationRow';
import type { Prestation } from '@tolvik/common/catalogue/types';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { hapticFeedback } from '@/integrations/haptics/hapticFeedback';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Press } from '@/ui/buttons/Press';
import { TextButton } from '@/ui/buttons/TextButton';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AddButton } from './AddButton';
import { PrestationSummary } from './PrestationSummary';

const t = translate('screens.prestations');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 15, marginHorizontal: 20 },
  separated: { borderTopWidth: 1, borderTopColor: colors.ink20 },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
  description: { alignSelf: 'stretch', gap: 4, alignItems: 'flex-start' },
});

type PrestationRowProps = {
  prestation: Prestation;
  /**
   * Only affects what is displayed: without a price, the summary leaves that part out.
   */
  price?: PrestationPrice;
  /** The reference in the basket, either of the service or of one of its durations. */
  selected?: string;
  isFirst: boolean;
  hasOrWantsMembership: boolean;
  addOrRemovePrestation: (reference: string, isBonus?: boolean) => void;
  openDurationModal: (prestation: Prestation) => void;
};

/** Compares prices by value: every tap creates new price objects, mostly with the same amounts. */
const arePropsEqual = (
  { price, ...row }: PrestationRowProps,
  { price: newPrice, ...newRow }: PrestationRowProps,
) => shallowEqual(row, newRow) && shallowEqual(price, newPrice);

/**
 * A row renders again only if arePropsEqual finds a difference. Apart from the price, props are
 * compared by identity, so the parent has to pass stable callbacks and the same prestation object,
 * or each tap would render the whole list again.
 */
export const PrestationRow = memo(function PrestationRow({
  prestation,
  price,
  selected,
  isFirst,
  hasOrWantsMembership,
  addOrRemovePrestation,
  openDurationModal,
}: PrestationRowProps) {
  const navigation = useMainStackNavigation();
  const { reference, title, subtitle } = prestation;
  const kinds = prestation.kinds ?? [];
  const isChecked = selected !== undefined;
  // A single duration is not a range: there is nothing to choose, so its reference is added
  // directly.
  const isRange = kinds.length > 1;

  const onAddButtonPress = () => {
    // Only adding needs the choice of a duration. A checked range goes to the other branch, where
    // selected already names the booked duration.
    if (isRange && !isChecked) openDurationModal(prestation);
    else addOrRemovePrestation(selected ?? kinds[0]?.reference ?? reference, isBonus(prestation));
    // isChecked still has its value from before the press, so the phone vibrates on adding and on
    // opening the duration choice, but not on removing.
    if (!isChecked) hapticFeedback('impactMedium');
  };

  const showDetails = () =>
    navigation.navigate('PrestationDetailsModal', {
      prestation,
      price,
      isRangePrice: isRange,
      isChecked,
      addOrRemovePrestation,
      hasOrWantsMembership,
    });

  return (
    // For touch only: screen readers and keyboards use the button.
    <Press
      accessible={false}
      tabIndex={-1}
      onPress={onAddButtonPress}
      style={[styles.row, !isFirst && styles.separated]}
      testID={`prestation-${reference}`}
    >
      <View style={styles.texts}>
        <View accessible style={styles.description}>
          <Text.MDBold>{title}</Text.MDBold>
          <PrestationSummary
            prestation={prestation}
            price={price}
            isRange={isRange}
            hasOrWantsMembership={hasOrWantsMembership}
          />
          {subtitle ? <Text.SM color={colors.ink50}>{subtitle}</Text.SM> : null}
        </View>
        <TextButton size="sm" onPress={showDetails}>
          {t('.more_details')}
        </TextButton>
      </View>
      <AddButton isChecked={isChecked} onPress={onAddButtonPress} label={title} />
    </Press>
  );
}, arePropsEqual);
