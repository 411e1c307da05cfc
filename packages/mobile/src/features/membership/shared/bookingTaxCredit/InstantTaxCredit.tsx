import { isRecurring, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import { formatPrice, formatPricePerSession, formatPricePerWeek } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { INSTANT_TAX_CREDIT_INTERCOM_LINK } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/cards/Separator';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import {
  useIsEligibleForInstantTaxCreditChildcare,
  useIsEligibleForInstantTaxCreditCleaning,
  useIsInstantTaxCreditInMaintenance,
} from '../taxCredit/useIsEligibleForInstantTaxCredit';
import { DeactivateInstantTaxCreditModal } from './DeactivateInstantTaxCreditModal';
import { getTaxCreditState } from './getTaxCreditState';
import { StatusAlert } from './StatusAlert';
import { useSwitchTaxCredit } from './useSwitchTaxCredit';

const t = translate('screens.booking_infos.instant_tax_credit');

/** The customer's part of the price, after the tax credit. */
export const formatPriceForItc = (booking: Booking) => {
  const price = booking.total_price_after_itc;
  if (isChildcareReference(booking.universe)) return formatPricePerWeek(price);
  return isRecurring(booking) ? formatPricePerSession(price) : formatPrice(price);
};

type InstantTaxCreditProps = { booking: Booking };

const styles = StyleSheet.create({
  section: { paddingVertical: 20, gap: 15 },
  texts: { alignItems: 'flex-start', gap: 5 },
});

function TaxCreditSwitch({ booking }: InstantTaxCreditProps) {
  const isCleaning = isCleaningReference(booking.universe);
  const state = getTaxCreditState(booking);
  const { activate, deactivate, isSwitching, error } = useSwitchTaxCredit(booking);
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

/** Switches the tax credit of a booking on and off. Not for bookings made for somebody else. */
export const InstantTaxCredit = memo(function InstantTaxCredit({ booking }: InstantTaxCreditProps) {
  const { universe, youngest_child_age: youngestChildAge, booking_for_self } = booking;
  const isInMaintenance = useIsInstantTaxCreditInMaintenance();
  const isForCleaning = useIsEligibleForInstantTaxCreditCleaning({ universe });
  const isForChildcare = useIsEligibleForInstantTaxCreditChildcare({
    universe,
    isRecurringChildcare: isRecurringChildcare(booking),
    youngestChildAge,
  });
  if (isInMaintenance || !booking_for_self || !(isForCleaning || isForChildcare)) return null;
  return <TaxCreditSwitch booking={booking} />;
});
