import { messenger } from '@/integrations/messenger/messenger';
import { payment } from '@/integrations/payment/payment';
import { push } from '@/integrations/push/push';
import { social } from '@/integrations/social/social';
import { resetStandIns, standIns } from './standIns';

afterEach(() => {
  resetStandIns();
  window.standInSettings = undefined;
});

it('records the calls, and lets a single service fail', async () => {
  standIns.fail('messenger');
  await expect(messenger.logOut()).rejects.toThrow('messenger');
  push.logOut();
  expect(standIns.calls).toEqual([
    { service: 'messenger', operation: 'logOut', args: [] },
    { service: 'push', operation: 'logOut', args: [] },
  ]);
});

it('uses a chosen response once, then succeeds again', async () => {
  standIns.payment.answer('handleNextAction', { error: 'Refused by the bank' });
  await expect(payment.handleNextAction('pi_1_secret_2')).resolves.toMatchObject({
    error: { message: 'Refused by the bank' },
  });
  await expect(payment.handleNextAction('pi_1_secret_2')).resolves.toMatchObject({
    paymentIntentId: 'pi_new',
  });
  standIns.payment.answer('handleNextAction', { id: undefined });
  expect((await payment.handleNextAction('pi_1_secret_2')).paymentIntentId).toBeUndefined();

  standIns.social.answer('google', 'cancel');
  await expect(social.logIn('google')).rejects.toThrow();
  await expect(social.logIn('google')).resolves.toHaveProperty('accessToken');
});

it('asks for the push permission once, and keeps the answer until the settings change', async () => {
  window.standInSettings = { push: { requestable: true } };
  standIns.push.permission('refused');
  expect(push.hasPermission()).toBe(false);
  await expect(push.canRequestPermission()).resolves.toBe(true);
  await expect(push.requestPermission(true)).resolves.toBe(false);
  await expect(push.canRequestPermission()).resolves.toBe(false);

  standIns.push.permission('granted');
  expect(push.hasPermission()).toBe(true);

  window.standInSettings = { push: { granted: false } };
  expect(push.hasPermission()).toBe(false);
});
