import {
  extractAddressFromBooking,
  extractAppointmentFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import { extractChildcareCriteriaFromBooking } from '@tolvik/common/childcare/bookedCriteria';
import { Address } from '@/features/basket/shared/Address/Address';
import { Appointment } from '@/features/basket/shared/childcare/recurring/Appointment';
import { ChildrenInfo } from '@/features/basket/shared/childcare/recurring/ChildrenInfo';
import { Prestations } from '@/features/basket/shared/childcare/recurring/Prestations';
import { BasketSections } from '@/features/basket/shared/lines/BasketSections';
import { ProChoices } from '@/features/basket/shared/ProChoices/ProChoices';
import { getRequestedPros } from '../getRequestedPros';
import { Criteria } from './Criteria';
import type { PricedChildcareProps } from './priceChildcareBooking';

export function RecurringBasket({ booking, prices, children }: PricedChildcareProps) {
  const { children_count: childrenCount, youngest_child_age: youngestChildAge } = booking;
  const schedules = booking.schedules ?? [];
  const appointment = extractAppointmentFromBooking(booking);
  const wantedPros = getRequestedPros(booking);
  return (
    <BasketSections footer={children}>
      <Prestations prices={prices} schedules={schedules} childrenCount={childrenCount} />
      {wantedPros.length > 0 ? <ProChoices proChoices={wantedPros} /> : null}
      <Criteria criteria={extractChildcareCriteriaFromBooking(booking)} comments={booking.comments} />
      {appointment.primary ? <Appointment appointment={appointment} schedules={schedules} /> : null}
      {childrenCount && youngestChildAge ? (
        <ChildrenInfo childrenCount={childrenCount} youngestChildAge={youngestChildAge} />
      ) : null}
      <Address address={extractAddressFromBooking(booking)} />
    </BasketSections>
  );
}
