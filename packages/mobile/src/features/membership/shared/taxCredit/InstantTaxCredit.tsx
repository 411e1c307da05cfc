import { formatPrice } from '@tolvik/common/format/prices';
import { getCleaningAmounts } from '@tolvik/common/pricing/basketLines';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Switch } from '@/ui/choices/Switch';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { InstantTaxCreditInfo } from './InstantTaxCreditInfo';
import { useIsInstantTaxCreditInMaintenance } from './useIsEligibleForInstantTaxCredit';

const t = translate('screens.recap.instant_tax_credit');

type InstantTaxCreditProps = {
  isInstantTaxCreditSelected: boolean;
  setIsInstantTaxCreditSelected: (isSelected: boolean) => void;
  isDisabled: boolean;
  prices: CleaningPrices;
  hasMembership: boolean;
};

const styles = StyleSheet.create({
  offer: { gap: 15 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});

/** Switch for the tax credit, with which the customer pays only half of a cleaning. */
export function InstantTaxCredit({
  isInstantTaxCreditSelected,
  setIsInstantTaxCreditSelected,
  isDisabled,
  prices,
  hasMembership,
}: InstantTaxCreditProps) {
  const info = useModalObject();
  if (useIsInstantTaxCreditInMaintenance()) return <Alert type="info" content={t('.maintenance_mode')} />;

  const { totalPrice, totalPriceAfterTax } = getCleaningAmounts(prices, hasMembership);
  const toggle = () => setIsInstantTaxCreditSelected(!isInstantTaxCreditSelected);
  return (
    <View style={styles.offer}>
      <InstantTaxCreditInfo isOpen={info.isOpen} onClose={info.close} universeReference="cleaning" />
      <Text>
        {t('.description', {
          priceAfterTax: formatPrice(totalPriceAfterTax),
          price: formatPrice(totalPrice),
        })}{' '}
        <InlineButton onPress={info.open}>{t('base.learn_more')}</InlineButton>
      </Text>
      <View style={styles.choice}>
        <Switch
          isChecked={isInstantTaxCreditSelected}
          isDisabled={isDisabled}
          accessibilityLabel={t('.switch_label')}
          onChange={toggle}
        />
        <Text.MDBold onPress={isDisabled ? undefined : toggle} style={styles.label}>
          {t('.switch_label')}
        </Text.MDBold>
      </View>
    </View>
  );
}
