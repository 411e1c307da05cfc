/*
 * Maps route names to functions that return their screens. A key must match the name given to
 * `navigate`, such as `PromoCodeModal`, and `satisfies` checks the map without widening its keys.
 */
import type { FeatureScreens } from '@/navigation/featureScreens';
import { AddCreditCardModal } from './AddCreditCardModal/AddCreditCardModal';
import { DeleteCreditCardModal } from './DeleteCreditCardModal/DeleteCreditCardModal';
import { PaymentMethodsStack } from './PaymentMethods/PaymentMethodsStack';
import { PromoCodeModal } from './PromoCodeModal/PromoCodeModal';

export const basketScreens = {
  AddCreditCardModal: () => AddCreditCardModal,
  DeleteCreditCardModal: () => DeleteCreditCardModal,
  PaymentMethods: () => PaymentMethodsStack,
  PromoCodeModal: () => PromoCodeModal,
} satisfies FeatureScreens;
