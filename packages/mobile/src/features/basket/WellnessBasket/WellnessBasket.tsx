/*
 * Lays out a wellness basket from its props: address, services with prices, promo code,
 * appointments, pros and membership card. Several sections are left out when their data or the
 * mode gives them nothing to show. `CurrentWellnessBasket` supplies the store values, and the
 * screen supplies the address setters and the footer.
 */
import type { BasketContent } from '@tolvik/common/catalogue/types';
import { isWanted } from '@tolvik/common/pros/choices';
import { memo } from 'react';
import { View } from 'react-native';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { PromoCode } from '../PromoCode/PromoCode';
import { Address } from '../shared/Address/Address';
import { Appointments } from '../shared/appointments/Appointments';
import { BasketSections } from '../shared/lines/BasketSections';
import { MembershipCard } from '../shared/MembershipCard/wellness/MembershipCard';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import { PrestationsPrices, type PrestationsPricesProps } from '../shared/wellness/PrestationsPrices';
import { getWellnessAmounts } from '../shared/wellness/wellnessAmounts';

type WellnessBasketProps = BasketViewProps &
  MembershipProps &
  PrestationsPricesProps & { basketContent: BasketContent };

/** Every section gets all props and reads only those that it needs. */
export const WellnessBasket = memo(function WellnessBasket(props: WellnessBasketProps) {
  const { address, prices, hasMembership, mode } = props;
  // Filtered before the length check, so that the section disappears when no wanted choice is
  // left.
  const wantedProChoices = props.proChoices.filter(isWanted);
  // With a `giftValue` other than 0, `PromoCode` is mounted but renders nothing. Without an
  // amount, or outside `creation` mode, it isn't mounted at all, so its effects don't check a
  // stored code either.
  const { giftValue, hasAmount } = getWellnessAmounts(prices, hasMembership);
  return (
    <BasketSections footer={props.children}>
      {address?.address ? <Address {...props} /> : null}
      <View>
        <PrestationsPrices {...props} />
        {mode === 'creation' && hasAmount ? <PromoCode hasGift={giftValue !== 0} /> : null}
      </View>
      <Appointments {...props} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
      {props.shouldShowMembershipCard ? (
        <MembershipCard {...props} isMembershipRequested={hasMembership} />
      ) : null}
    </BasketSections>
  );
});
