import { act, render } from '@testing-library/react-native';
import { Linking, Platform, View } from 'react-native';
import { PaymentProvider, payment } from './payment';

jest.mock('@stripe/stripe-react-native', () => ({
  StripeProvider: ({ children }: { children: unknown }) => children,
  PlatformPay: { PaymentType: { Immediate: 'Immediate' } },
  createPaymentMethod: jest.fn(),
  confirmSetupIntent: jest.fn(),
  handleNextAction: jest.fn(),
  confirmPlatformPayPayment: jest.fn(),
  isPlatformPaySupported: jest.fn().mockResolvedValue(true),
  handleURLCallback: jest.fn(),
}));

const service = jest.requireMock<Record<string, jest.Mock>>('@stripe/stripe-react-native');

const CARD = { paymentMethodType: 'Card' };
const RECEIPT = { merchantCountryCode: 'FR', currencyCode: 'EUR' };
const LINE = { label: 'Tolvik', amount: '45.00' };

it.each([
  {
    operation: 'createPaymentMethod',
    call: () => payment.createPaymentMethod(),
    sent: [CARD],
    response: { paymentMethod: { id: 'pm_1' } },
    result: { paymentMethodId: 'pm_1' },
  },
  {
    operation: 'confirmSetupIntent',
    call: () => payment.confirmSetupIntent('seti_1_secret'),
    sent: ['seti_1_secret', CARD],
    response: { setupIntent: { id: 'seti_1', paymentMethod: { id: 'pm_1' } } },
    result: { setupIntentId: 'seti_1', paymentMethodId: 'pm_1' },
  },
  {
    operation: 'handleNextAction',
    call: () => payment.handleNextAction('pi_1_secret'),
    sent: ['pi_1_secret', 'tolvik://safepay'],
    response: { paymentIntent: { id: 'pi_1' } },
    result: { paymentIntentId: 'pi_1' },
  },
  {
    operation: 'confirmPlatformPayPayment',
    call: () => payment.confirmApplePay('pi_1_secret', { ...RECEIPT, cartItems: [LINE] }),
    sent: ['pi_1_secret', { applePay: { ...RECEIPT, cartItems: [{ ...LINE, paymentType: 'Immediate' }] } }],
    response: { paymentIntent: { id: 'pi_1', paymentMethod: { id: 'pm_1' } } },
    result: { paymentIntentId: 'pi_1', paymentMethodId: 'pm_1' },
  },
])('$operation returns the ids that the server needs, or only the error', async (row) => {
  const error = { code: 'Canceled', message: 'The payment was cancelled' };
  service[row.operation]?.mockResolvedValueOnce(row.response).mockResolvedValueOnce({ error });
  expect(await row.call()).toEqual(row.result);
  expect(service[row.operation]).toHaveBeenCalledWith(...row.sent);
  expect(await row.call()).toEqual({ error });
});

it.each([
  ['ios', true],
  ['android', false],
] as const)('offers Apple Pay on %s: %s', async (system, isOffered) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect(await payment.isApplePaySupported()).toBe(isOffered);
});

it('completes a payment when the bank redirects to the app, until the provider unmounts', async () => {
  const remove = jest.fn();
  const listen = jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove } as never);
  const { unmount } = await render(
    <PaymentProvider publishableKey="pk" merchantIdentifier="merchant">
      <View />
    </PaymentProvider>,
  );
  const [, receive] = listen.mock.calls[0] ?? [];
  await act(() => receive?.({ url: 'tolvik://safepay?intent=pi_1' }));
  expect(service.handleURLCallback).toHaveBeenCalledWith('tolvik://safepay?intent=pi_1');
  await unmount();
  expect(remove).toHaveBeenCalled();
});
