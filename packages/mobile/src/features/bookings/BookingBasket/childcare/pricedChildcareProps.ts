import type { Booking } from '@tolvik/common/bookings/types';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import type { ReactNode } from 'react';

export type PricedChildcareProps = { booking: Booking; prices: ChildcarePrices; children?: ReactNode };
