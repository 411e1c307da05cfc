import type { Booking } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { INSTANT_TAX_CREDIT_INTERCOM_LINK } from '@/core/config/links';
import type { User } from '@/data/session/user';
import { openWebPage } from '@/integrations/browser/openAddress';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/cards/Separator';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { DeactivateInstantTaxCreditModal } from './DeactivateInstantTaxCreditModal';
import { formatPriceForItc } from './formatPriceForItc';
import { getTaxCreditState } from './getTaxCreditState';
import { StatusAlert } from './StatusAlert';
import { useSwitchTaxCredit } from './useSwitchTaxCredit';

export type InstantTaxCreditProps = { booking: Booking; user?: User };

const t = translate('screens.booking_infos.instant_tax_credit');

const styles = StyleSheet.create({
  section: { paddingVertical: 20, gap: 15 },
  texts: { alignItems: 'flex-start', gap: 5 },
});

export function TaxCreditSwitch({ booking, user }: InstantTaxCreditProps) {
  const isCleaning = isCleaningReference(booking.universe);
  const state = getTaxCreditState(booking);
  const { activate, deactivate, isSwitching, error } = useSwitchTaxCredit(booking, user);
  const { isOpen, open, close } = useModalObject();
  const confirmDeactivation = () => {
    deactivate();
    close();
  };

  return (
    <>
      <View testID="booking-infos-itc-wrapper" style={styles.section}>
        <Title.MD role="heading">{t('.title')}</Title.MD>
        <View style={styles.texts}>
          <Text>{t('.text', { amount: formatPriceForItc(booking) })}</Text>
          {isCleaning ? (
            <TextButton onPress={() => openWebPage(INSTANT_TAX_CREDIT_INTERCOM_LINK)}>
              {t('.link')}
            </TextButton>
          ) : null}
        </View>
        <StatusAlert {...state} error={error} universeReference={isCleaning ? 'cleaning' : 'childcare'} />
        {state.isAbleToSwitchActivationForITC ? (
          <Button
            variant="secondary"
            size="lg"
            hasFullWidth
            isLoading={isSwitching}
            onPress={state.isITCActivated ? open : activate}
          >
            {t(state.isITCActivated ? '.deactivate_button' : '.activate_button')}
          </Button>
        ) : null}
      </View>
      <Separator thickness={5} />
      <DeactivateInstantTaxCreditModal
        isOpen={isOpen}
        onClose={close}
        deactivate={confirmDeactivation}
        booking={booking}
      />
    </>
  );
}
