import { isWanted } from '@tolvik/common/pros/choices';
import { Address } from '../shared/Address/Address';
import { Appointment } from '../shared/childcare/recurring/Appointment';
import { ChildrenInfo } from '../shared/childcare/recurring/ChildrenInfo';
import { Prestations } from '../shared/childcare/recurring/Prestations';
import { BasketSections } from '../shared/lines/BasketSections';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import type { ChildcareBasketProps } from './childcareBasketProps';

/** Every section gets the whole basket and reads only the props that it needs. */
export function RecurringBasket({ children, ...basket }: ChildcareBasketProps) {
  const wantedProChoices = basket.proChoices.filter(isWanted);
  return (
    <BasketSections footer={children}>
      <Prestations {...basket} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
      {basket.appointment.primary ? <Appointment {...basket} /> : null}
      {basket.childrenCount && basket.youngestChildAge ? <ChildrenInfo {...basket} /> : null}
      <Address {...basket} />
    </BasketSections>
  );
}
