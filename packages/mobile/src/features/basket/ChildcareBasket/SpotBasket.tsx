import { isWanted } from '@tolvik/common/pros/choices';
import { PromoCode } from '../PromoCode/PromoCode';
import { Address } from '../shared/Address/Address';
import { Appointment } from '../shared/childcare/spot/Appointment';
import { Prestations } from '../shared/childcare/spot/Prestations';
import { BasketSections } from '../shared/lines/BasketSections';
import { ProChoices } from '../shared/ProChoices/ProChoices';
import type { ChildcareBasketProps } from './childcareBasketProps';

/** Every section gets the whole basket and reads only the props that it needs. */
export function SpotBasket({ prestation, children, ...basket }: ChildcareBasketProps) {
  const { prices, mode } = basket;
  const wantedProChoices = basket.proChoices.filter(isWanted);
  const canUseCode = mode === 'creation' && Boolean(prices.totalPrice || prices.giftValue);
  return (
    <BasketSections footer={children}>
      <Address {...basket} />
      {prestation ? (
        <Prestations {...basket} prestation={prestation}>
          {canUseCode ? <PromoCode hasGift={false} /> : null}
        </Prestations>
      ) : null}
      <Appointment {...basket} />
      {wantedProChoices.length > 0 ? <ProChoices proChoices={wantedProChoices} /> : null}
    </BasketSections>
  );
}
