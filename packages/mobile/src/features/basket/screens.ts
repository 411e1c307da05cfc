import type { FeatureScreens } from '@/navigation/featureScreens';
import { AddCreditCardModal } from './AddCreditCardModal/AddCreditCardModal';
import { DeleteCreditCardModal } from './DeleteCreditCardModal/DeleteCreditCardModal';
import { PaymentMethodsStack } from './PaymentMethods/PaymentMethodsStack';

export const basketScreens: FeatureScreens = {
  AddCreditCardModal: () => AddCreditCardModal,
  DeleteCreditCardModal: () => DeleteCreditCardModal,
  PaymentMethods: () => PaymentMethodsStack,
};
