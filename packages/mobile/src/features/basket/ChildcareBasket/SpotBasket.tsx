import { isWanted } from '@tolvik/common/pros/choices';
import { Address } from '../shared/Address/Address';
import { Appointment } from '../shared/childcare/spot/Appointment';
import { Prestations } from '../shared/childcare/spot/Prestations';
import { BasketSections } from '../shared/lines/BasketSections';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import { PromoCode } from '../shared/PromoCode/PromoCode';
import type { ChildcareBasketProps } from './childcareBasketProps';

export function SpotBasket({
  prestation,
  duration,
  activities,
  prices,
  address,
  appointment,
  childrenCount,
  promotion,
  proChoices,
  addressDetails,
  setAddressDetails,
  hasFreeParking,
  toggleHasFreeParking,
  mode,
  user,
  children,
}: ChildcareBasketProps) {
  const wantedProChoices = proChoices.filter(isWanted);
  const canUseCode = mode === 'creation' && Boolean(prices.totalPrice || prices.giftValue);
  return (
    <BasketSections footer={children}>
      <Address
        address={address}
        addressDetails={addressDetails}
        setAddressDetails={setAddressDetails}
        hasFreeParking={hasFreeParking}
        toggleHasFreeParking={toggleHasFreeParking}
      />
      {prestation ? (
        <Prestations
          prestation={prestation}
          duration={duration}
          prices={prices}
          promotion={promotion}
          activities={activities}
          childrenCount={childrenCount}
        >
          {canUseCode ? (
            <PromoCode universeReference="childcare" promotion={promotion} hasGift={false} user={user} />
          ) : null}
        </Prestations>
      ) : null}
      <Appointment appointment={appointment} duration={duration} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
    </BasketSections>
  );
}
