import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { actions } from '@/data/store/actions';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { CleaningPromoModal } from './CleaningPromoModal';

const NOTICE = /only available for your first regular cleaning/;
const VALID = { ...INITIAL_BASKET.promotion, success: true, code: 'CLEAN5' };

it('opens once each time a valid promo code is combined with a regular cleaning', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const store = createStore();
  const choose = (name: 'promotion' | 'cleaningPrestation', value: unknown) =>
    act(() => store.dispatch(actions.basket.setBasketAttributeValue(name, value as never)));
  await render(<CleaningPromoModal />, withProviders(store));

  await choose('promotion', VALID);
  expect(screen.queryByText(NOTICE)).toBeNull();
  await choose('cleaningPrestation', regularCleaning);
  await fireEvent.press(screen.getByText('Close'));
  await choose('promotion', { ...VALID, code: 'OTHER' });
  expect(screen.queryByText(NOTICE)).toBeNull();
  await choose('promotion', INITIAL_BASKET.promotion);
  await choose('promotion', VALID);
  expect(screen.getByText(NOTICE)).toBeOnTheScreen();
});
