/*
 * Opens the duration step with a duration that is not on offer and checks both outcomes: a new
 * booking loses it, an existing one keeps it. The assertions look at the store as well as the Next
 * button, since the button depends on the stored duration.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { CleaningDuration } from './CleaningDuration';

const Stack = createPlainStack();

/** Longer than all durations on offer. */
const TOO_LONG = 480;

/**
 * The booking fills the basket first. The mode and the duration are set after it, so that the
 * booking's own values can't replace them.
 */
const openStep = async (mode: BasketState['mode']) => {
  await store.dispatch(
    actions.basket.initializeModification({
      booking: cleaningOrder,
      universe: createUniverse('cleaning', {}),
      shouldUpdateAllOccurrences: false,
    }),
  );
  store.dispatch(actions.basket.setBasketAttributeValue('mode', mode));
  store.dispatch(actions.basket.setBasketAttributeValue('duration', TOO_LONG));
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CleaningDuration" component={CleaningDuration} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
  // Waits until a real duration is on screen. Nothing is cleared before the durations have loaded,
  // so without this the second test could pass too early.
  await screen.findByRole('radio', { name: '2h30' });
};

beforeEach(openPhone);
afterEach(closePhone);

it('clears a duration that is not available for the chosen cleaning', async () => {
  await openStep('creation');
  // The duration is cleared in an effect after loading, hence the wait.
  await waitFor(() => expect(store.getState().basket.duration).toBeNull());
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
});

it('keeps the duration of a booking that is being changed', async () => {
  await openStep('modification');
  expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
  expect(store.getState().basket.duration).toBe(TOO_LONG);
});
