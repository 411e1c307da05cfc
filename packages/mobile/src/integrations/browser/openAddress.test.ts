import { resetStandIns, standIns } from '@/integrations/standIns';
import { openTextLink, openWebPage } from './openAddress';

beforeEach(resetStandIns);

it.each([
  ['https://tolvik.example/pro', ['page', 'text']],
  ['HTTP://tolvik.example', ['page', 'text']],
  ['mailto:help@tolvik.example', ['text']],
  ['tel:+33123456789', ['text']],
  ['javascript:alert(1)', []],
  ['intent://pay#Intent;end', []],
  ['/relative', []],
  [null, []],
])('the address %s can be opened as %j', (address, opens) => {
  openWebPage(address);
  const asPage = standIns.calls.length;
  openTextLink(address);
  const asText = standIns.calls.length - asPage;
  expect([asPage && 'page', asText && 'text'].filter(Boolean)).toEqual(opens);
});

it('opens the same link once on a double press, and again later', () => {
  jest.useFakeTimers();
  for (const pause of [1000, 200, 400]) {
    jest.advanceTimersByTime(pause);
    openTextLink('https://tolvik.example/article');
  }
  jest.useRealTimers();
  expect(standIns.calls).toHaveLength(2);
});
