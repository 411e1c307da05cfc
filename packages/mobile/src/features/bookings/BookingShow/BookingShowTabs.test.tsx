import { act, fireEvent, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { createStore } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import type { BookingShowParams } from '@/navigation/params';
import { openMainStack } from '../../../../jest/openMainStack';
import { BookingShowTabs } from './BookingShowTabs';

// Stands for the dialogs of a booking, and for what the customer has chosen there.
jest.mock('./BookingInfos/BookingInfos', () => {
  const { use, useState } = jest.requireActual('react');
  const { TextInput } = jest.requireActual('react-native');
  const { BookingShowTabsContext } = jest.requireActual('./BookingShowTabsContext');
  const BookingInfos = () => {
    const [choice, choose] = useState('');
    return (
      <TextInput aria-label={use(BookingShowTabsContext).bookingId} value={choice} onChangeText={choose} />
    );
  };
  return { BookingInfos };
});

/** As a push or a list does, also while the screen is open. */
const visit = (change: Partial<BookingShowParams>) => {
  const params: BookingShowParams = { bookingId: 'b1', bookingType: 'order', ...change };
  return act(() => navigationRef.navigate('MainStack', { screen: 'BookingShow', params }));
};

beforeEach(async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  await openMainStack(createStore(), { BookingShow: BookingShowTabs });
  await visit({});
  await fireEvent.changeText(screen.getByLabelText('b1'), 'Cancel it');
});

it.each<[string, Partial<BookingShowParams>, string]>([
  ['another booking', { bookingId: 'b2' }, ''],
  ['a request of the same name', { bookingType: 'potential' }, ''],
  ['a notification', { notification: 'order_tip' }, ''],
  ['an accepted proposal', { hasCounterProposalBeenAccepted: true }, 'Cancel it'],
])('shows %s without the choices made for another visit', async (_, params, choice) => {
  await visit(params);
  expect(screen.getByLabelText(params.bookingId ?? 'b1')).toHaveDisplayValue(choice);
});
