/*
 * Pictures of card brands, for two uses: looking up the icon of a saved card, and listing the
 * accepted brands.
 */
import type { ImageSourcePropType } from 'react-native';
import { images } from '@/ui/images/images';

const { cb, mastercard, mastercard_alt, visa, visa_alt, amex, maestro } = images.paymentCardIcons;

/** The keys are the brand names of the payment service. */
const ICONS_BY_BRAND = new Map<string, ImageSourcePropType>([
  ['CB', cb],
  ['MasterCard', mastercard],
  ['Visa', visa],
  ['American Express', amex],
  ['Maestro', maestro],
]);

/**
 * The match is exact, including case; other names give undefined.
 */
export const getCardIcon = (brand: string) => ICONS_BY_BRAND.get(brand);

export const ACCEPTED_BRANDS = { Visa: visa_alt, MasterCard: mastercard_alt, CB: cb };
