import { useState } from 'react';
import { TextInput } from 'react-native';
import { paymentAnswers, recordCalls } from '@/integrations/standIns';
import type {
  CardFieldProps,
  PaymentProvider as PhonePaymentProvider,
  payment as phonePayment,
} from './payment';

const CARD_NUMBER_LENGTH = 16;

const call = recordCalls('payment');

export const PaymentProvider: typeof PhonePaymentProvider = ({ children }) => children;

export function CardField({ onChange, numberPlaceholder, style, cardStyle }: CardFieldProps) {
  const [number, setNumber] = useState('');
  const change = (text: string) => {
    setNumber(text);
    onChange({ complete: text.replace(/\D/g, '').length === CARD_NUMBER_LENGTH });
  };
  const { backgroundColor, borderRadius, fontFamily, fontSize, placeholderColor, textColor } =
    cardStyle ?? {};
  return (
    <TextInput
      value={number}
      onChangeText={change}
      placeholder={numberPlaceholder}
      placeholderTextColor={placeholderColor}
      inputMode="numeric"
      autoComplete="cc-number"
      style={[
        { paddingHorizontal: 12, backgroundColor, borderRadius, fontFamily, fontSize, color: textColor },
        style,
      ]}
    />
  );
}

/** Returns the response that a test has chosen for the operation, by default a success with `newId`. */
const respond = async (operation: string, newId: string, ...args: unknown[]) => {
  call(operation, ...args);
  const { error, after, ...chosen } = paymentAnswers.take(operation) ?? {};
  if (after) await new Promise((resolve) => setTimeout(resolve, after));
  return error ? { error: { message: error } } : { id: 'id' in chosen ? chosen.id : newId };
};

export const payment: typeof phonePayment = {
  createPaymentMethod: async () => {
    const { id, error } = await respond('createPaymentMethod', 'pm_new');
    return { paymentMethodId: id, error };
  },
  confirmSetupIntent: async (clientSecret) => {
    const { id, error } = await respond('confirmSetupIntent', 'pm_new', clientSecret);
    // The secret of an intent starts with its id.
    const [setupIntentId] = clientSecret.split('_secret');
    return error ? { error } : { setupIntentId, paymentMethodId: id };
  },
  handleNextAction: async (clientSecret) => {
    const { id, error } = await respond('handleNextAction', 'pi_new', clientSecret);
    return { paymentIntentId: id, error };
  },
  isApplePaySupported: async () => {
    call('isApplePaySupported');
    return false;
  },
  confirmApplePay: async (clientSecret, params) => {
    const { id, error } = await respond('confirmApplePay', 'pi_new', clientSecret, params);
    return { paymentIntentId: id, paymentMethodId: error ? undefined : 'pm_new', error };
  },
};
