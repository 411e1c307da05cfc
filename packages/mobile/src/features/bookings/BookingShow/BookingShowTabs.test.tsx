import { act, fireEvent, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { createStore } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import type { BookingShowParams } from '@/navigation/params';
import { openMainStack } from '@/testing/openMainStack';
import { BookingShowTabs } from './BookingShowTabs';

// Stub: its text field has a state, like the dialogs of the real component.
jest.mock('./BookingInfos/BookingInfos', () => {
  const { use, useState } = jest.requireActual('react');
  const { TextInput } = jest.requireActual('react-native');
  const { BookingShowTabsContext } = jest.requireActual('./BookingShowTabsContext');
  const BookingInfos = () => {
    const [text, setText] = useState('');
    return (
      <TextInput aria-label={use(BookingShowTabsContext).bookingId} value={text} onChangeText={setText} />
    );
  };
  return { BookingInfos };
});

/** Opens a booking like a push or a list does. The screen may already be open. */
const openBooking = (change: Partial<BookingShowParams>) => {
  const params: BookingShowParams = { bookingId: 'b1', bookingType: 'order', ...change };
  return act(() => navigationRef.navigate('MainStack', { screen: 'BookingShow', params }));
};

beforeEach(async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  await openMainStack(createStore(), { BookingShow: BookingShowTabs });
  await openBooking({});
  await fireEvent.changeText(screen.getByLabelText('b1'), 'Cancel it');
});

it.each<[string, string, Partial<BookingShowParams>]>([
  ['another booking', '', { bookingId: 'b2' }],
  ['a request with the same id', '', { bookingType: 'potential' }],
  ['a notification', '', { notification: 'order_tip' }],
  ['an accepted proposal', 'Cancel it', { hasCounterProposalBeenAccepted: true }],
])('after opening %s, the text in the tab is "%s"', async (_, text, params) => {
  await openBooking(params);
  expect(screen.getByLabelText(params.bookingId ?? 'b1')).toHaveDisplayValue(text);
});
