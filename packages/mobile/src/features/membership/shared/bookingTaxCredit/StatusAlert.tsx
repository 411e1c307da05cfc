import type { CareReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { INSTANT_TAX_CREDIT_HELP_ACTIVATE_LINK } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';
import { Alert } from '@/ui/alerts/Alert';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { TextButton } from '@/ui/buttons/TextButton';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import type { TaxCreditState } from './getTaxCreditState';

const t = translate('screens.booking_infos.instant_tax_credit.alert');

const styles = StyleSheet.create({ texts: { flex: 1, alignItems: 'flex-start', gap: 5 } });

type StatusAlertProps = TaxCreditState & { error?: Error | null; universeReference: CareReference };

/** The status of the tax credit, or the error if the latest change has failed. */
export function StatusAlert({ error, universeReference, ...state }: StatusAlertProps) {
  useSeenError(error);
  if (error)
    return (
      <Alert
        type="error"
        content={[t('.activation_error.text_1', { errors: error.message }), t('.activation_error.text_2')]}
      />
    );
  if (!state.isAbleToSwitchActivationForITC && !state.isITCActivated)
    return (
      <Alert
        type="info"
        content={t('.order_has_not_debited_orders_or_is_cancelled.instant_tax_credit_deactivated')}
      />
    );
  if (state.isInterestedAndPairingDone)
    return <Alert type="success" content={t(`.account_activated.text_${universeReference}`)} />;
  if (state.isInterestedAndPairingPending)
    return (
      <Alert
        type="success"
        title={t('.account_created.title')}
        content={
          <View style={styles.texts}>
            <Text.SM color={colors.success100}>{t(`.account_created.text_${universeReference}`)}</Text.SM>
            <TextButton
              size="sm"
              type="success"
              onPress={() => openWebPage(INSTANT_TAX_CREDIT_HELP_ACTIVATE_LINK)}
            >
              {t('.account_created.link')}
            </TextButton>
          </View>
        }
      />
    );
  return null;
}
