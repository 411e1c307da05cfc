import {
  type CardFieldInput,
  confirmPlatformPayPayment,
  confirmSetupIntent,
  createPaymentMethod,
  handleNextAction,
  handleURLCallback,
  isPlatformPaySupported,
  PlatformPay,
  CardField as StripeCardField,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { type ReactElement, useEffect } from 'react';
import { Linking, Platform, type StyleProp, type ViewStyle } from 'react-native';

const URL_SCHEME = 'tolvik';
/** The bank redirects to this URL after it has authenticated the payment. */
const RETURN_URL = `${URL_SCHEME}://safepay`;

export type PaymentOutcome = {
  paymentMethodId?: string;
  paymentIntentId?: string;
  setupIntentId?: string;
  error?: { message: string; localizedMessage?: string };
};
export type ApplePayParams = {
  cartItems: { label: string; amount: string }[];
  merchantCountryCode: string;
  currencyCode: string;
};
export type CardFieldProps = {
  onChange: (card: { complete: boolean }) => void;
  numberPlaceholder: string;
  style?: StyleProp<ViewStyle>;
  cardStyle?: CardFieldInput.Styles;
};
type PaymentProviderProps = {
  publishableKey: string;
  merchantIdentifier: string;
  children: ReactElement;
};

export function PaymentProvider(props: PaymentProviderProps) {
  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => handleURLCallback(url));
    return () => subscription.remove();
  }, []);
  return <StripeProvider {...props} urlScheme={URL_SCHEME} />;
}

/** Sends the card number directly to the payment service. The field must stay mounted during the payment. */
export function CardField({ onChange, numberPlaceholder, ...styles }: CardFieldProps) {
  return (
    <StripeCardField
      {...styles}
      postalCodeEnabled={false}
      placeholders={{ number: numberPlaceholder }}
      onCardChange={onChange}
    />
  );
}

export const payment = {
  /** Creates a payment method from the card in the field. */
  createPaymentMethod: async (): Promise<PaymentOutcome> => {
    const { paymentMethod, error } = await createPaymentMethod({ paymentMethodType: 'Card' });
    return { paymentMethodId: paymentMethod?.id, error };
  },
  /** Saves the card in the field for later payments. */
  confirmSetupIntent: async (clientSecret: string): Promise<PaymentOutcome> => {
    const { setupIntent, error } = await confirmSetupIntent(clientSecret, { paymentMethodType: 'Card' });
    return { setupIntentId: setupIntent?.id, paymentMethodId: setupIntent?.paymentMethod?.id, error };
  },
  /** Lets the customer's bank authenticate the payment (3D Secure). */
  handleNextAction: async (clientSecret: string): Promise<PaymentOutcome> => {
    const { paymentIntent, error } = await handleNextAction(clientSecret, RETURN_URL);
    return { paymentIntentId: paymentIntent?.id, error };
  },
  /** On Android, the SDK checks for Google Pay, which we don't accept. */
  isApplePaySupported: async () => Platform.OS === 'ios' && (await isPlatformPaySupported()),
  confirmApplePay: async (clientSecret: string, params: ApplePayParams): Promise<PaymentOutcome> => {
    const cartItems = params.cartItems.map((item) => ({
      ...item,
      paymentType: PlatformPay.PaymentType.Immediate as const,
    }));
    const { paymentIntent, error } = await confirmPlatformPayPayment(clientSecret, {
      applePay: { ...params, cartItems },
    });
    return { paymentIntentId: paymentIntent?.id, paymentMethodId: paymentIntent?.paymentMethod?.id, error };
  },
};
