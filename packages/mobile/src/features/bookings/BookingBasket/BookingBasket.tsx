import {
  isChildcareReference,
  isCleaning,
  isCleaningReference,
  isWellnessReference,
} from '@tolvik/common/catalogue/universes';
import type { BookedBasketProps, DisplayMode } from './bookedBasketProps';
import { BookingChildcareBasket } from './childcare/BookingChildcareBasket';
import { BookingCleaningBasket } from './cleaning/BookingCleaningBasket';
import { BookingWellnessBasket } from './wellness/BookingWellnessBasket';

type BookingBasketProps = BookedBasketProps & {
  displayMode?: DisplayMode;
  isPriceSectionOpenByDefault?: boolean;
};

/** Read-only basket of an existing booking, laid out like the basket of its universe. */
export function BookingBasket({ displayMode, isPriceSectionOpenByDefault, ...booked }: BookingBasketProps) {
  const reference = booked.booking.universe;
  if (isCleaningReference(reference) && isCleaning(booked.universe)) {
    return (
      <BookingCleaningBasket
        {...booked}
        displayMode={displayMode}
        isPriceSectionOpenByDefault={isPriceSectionOpenByDefault}
      />
    );
  }
  if (isWellnessReference(reference)) {
    return <BookingWellnessBasket {...booked} />;
  }
  return isChildcareReference(reference) ? <BookingChildcareBasket {...booked} /> : null;
}
