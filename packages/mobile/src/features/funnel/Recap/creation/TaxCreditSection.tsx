/*
 * Offers the instant tax credit as a section of the recap. The parent decides whether it is
 * offered and selected; a change of the switch goes to the basket in the store and comes back
 * through `isSelected`.
 */
import { translate } from '@tolvik/common/texts/translate';
import { actions } from '@/data/store/actions';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { useIsSendingBooking } from '@/features/basket/shared/payment/useSendBooking';
import { InstantTaxCredit } from '@/features/membership/shared/taxCredit/InstantTaxCredit';
import { RecapSection } from './RecapSection';

const t = translate('screens.recap.instant_tax_credit');

export function TaxCreditSection({ isSelected }: { isSelected: boolean }) {
  const dispatch = useAppDispatch();
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const prices = useBasketPrices();
  // The choice is locked while the booking is being sent, so that the switch cannot differ from
  // the request.
  const isSendingBooking = useIsSendingBooking();
  // Other kinds of prices have no tax credit here. The check follows the hooks, which must run in
  // the same order on each render.
  if (prices.kind !== 'cleaning') return null;
  return (
    <RecapSection title={t('.title')} label={t('.label')}>
      <InstantTaxCredit
        isInstantTaxCreditSelected={isSelected}
        isDisabled={isSendingBooking}
        setIsInstantTaxCreditSelected={(isWanted) =>
          dispatch(actions.basket.setBasketAttributeValue('isInstantTaxCreditSelected', isWanted))
        }
        prices={prices}
        hasMembership={hasMembership}
      />
    </RecapSection>
  );
}
