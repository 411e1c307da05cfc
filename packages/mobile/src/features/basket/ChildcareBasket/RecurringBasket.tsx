import { isWanted } from '@tolvik/common/pros/choices';
import { Address } from '../shared/Address/Address';
import { Appointment } from '../shared/childcare/recurring/Appointment';
import { ChildrenInfo } from '../shared/childcare/recurring/ChildrenInfo';
import { Prestations } from '../shared/childcare/recurring/Prestations';
import { BasketSections } from '../shared/lines/BasketSections';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import type { ChildcareBasketProps } from './childcareBasketProps';

export function RecurringBasket({
  prices,
  schedules,
  childrenCount,
  youngestChildAge,
  proChoices,
  appointment,
  address,
  addressDetails,
  setAddressDetails,
  hasFreeParking,
  toggleHasFreeParking,
  children,
}: ChildcareBasketProps) {
  const wantedProChoices = proChoices.filter(isWanted);
  return (
    <BasketSections footer={children}>
      <Prestations prices={prices} schedules={schedules} childrenCount={childrenCount} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
      {appointment.primary ? <Appointment appointment={appointment} schedules={schedules} /> : null}
      {childrenCount && youngestChildAge ? (
        <ChildrenInfo childrenCount={childrenCount} youngestChildAge={youngestChildAge} />
      ) : null}
      <Address
        address={address}
        addressDetails={addressDetails}
        setAddressDetails={setAddressDetails}
        hasFreeParking={hasFreeParking}
        toggleHasFreeParking={toggleHasFreeParking}
      />
    </BasketSections>
  );
}
