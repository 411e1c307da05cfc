import type { BasketContent } from '@tolvik/common/catalogue/types';
import { isWanted } from '@tolvik/common/pros/choices';
import { View } from 'react-native';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { Address } from '../shared/Address/Address';
import { Appointments } from '../shared/appointments/Appointments';
import { BasketSections } from '../shared/lines/BasketSections';
import { MembershipCard } from '../shared/MembershipCard/wellness/MembershipCard';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import { PromoCode } from '../shared/PromoCode/PromoCode';
import { PrestationsPrices, type PrestationsPricesProps } from '../shared/wellness/PrestationsPrices';
import { getPayable } from '../shared/wellness/payable';

export type WellnessBasketProps = BasketViewProps &
  MembershipProps &
  PrestationsPricesProps & { basketContent: BasketContent };

export function WellnessBasket({
  address,
  addressDetails,
  setAddressDetails,
  hasFreeParking,
  toggleHasFreeParking,
  appointment,
  mode,
  proChoices,
  promotion,
  user,
  basketContent,
  screenName,
  shouldShowMembershipCard,
  canSubscribeToMembership = false,
  setIsMembershipRequested,
  openMembershipPaywall,
  children,
  ...priced
}: WellnessBasketProps) {
  const { universe, prices, hasMembership } = priced;
  const wantedProChoices = proChoices.filter(isWanted);
  const { giftValue, hasAmount } = getPayable(prices, hasMembership);
  return (
    <BasketSections footer={children}>
      {address?.address ? (
        <Address
          address={address}
          addressDetails={addressDetails}
          hasFreeParking={hasFreeParking}
          setAddressDetails={setAddressDetails}
          toggleHasFreeParking={toggleHasFreeParking}
        />
      ) : null}
      <View>
        <PrestationsPrices {...priced} />
        {mode === 'creation' && hasAmount ? (
          <PromoCode
            promotion={promotion}
            universeReference={universe.reference}
            hasGift={giftValue !== 0}
            user={user}
          />
        ) : null}
      </View>
      <Appointments universe={universe} appointment={appointment} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
      {shouldShowMembershipCard ? (
        <MembershipCard
          isMembershipRequested={hasMembership}
          canSubscribeToMembership={canSubscribeToMembership && Boolean(setIsMembershipRequested)}
          setIsMembershipRequested={setIsMembershipRequested}
          openMembershipPaywall={openMembershipPaywall}
          user={user}
          universe={universe}
          screenName={screenName}
          basketContent={basketContent}
          prices={prices}
          mode={mode}
        />
      ) : null}
    </BasketSections>
  );
}
