/*
 * Takes a real store through a submit and into the next booking while the step stays mounted on
 * its tab. A press on the text resets the basket, as a submit does, and the text must then stand
 * still although the store moves on. Leaving the tab and coming back is what lets the new basket
 * through.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createStore, useAppDispatch, useAppSelector } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import { withProviders } from '@/testing/withProviders';
import { FreezeAfterSubmit } from './FreezeAfterSubmit';

const { setBasketAttributeValue, reset } = actions.basket;

// Tabs, because they stay mounted in the background.
const Steps = createBottomTabNavigator();

/**
 * Reads the basket from the nearest provider, so it sees the frozen copy, while its dispatch still
 * reaches the app's store.
 */
function Comment() {
  const dispatch = useAppDispatch();
  const { comments, mode } = useAppSelector(({ basket }) => basket);
  return <Text onPress={() => dispatch(reset())}>{`${mode}: ${comments}`}</Text>;
}

const Recap = () => (
  <FreezeAfterSubmit>
    <Comment />
  </FreezeAfterSubmit>
);

it('keeps showing the submitted basket, and shows the next basket only when the customer returns', async () => {
  const store = createStore();
  const write = (text: string) => act(() => store.dispatch(setBasketAttributeValue('comments', text)));
  // A reset puts the mode back to 'creation', so this other value tells the old basket from the
  // new one.
  store.dispatch(setBasketAttributeValue('mode', 'modification'));
  await render(
    <NavigationContainer ref={navigationRef}>
      <Steps.Navigator>
        <Steps.Screen name="Recap" component={Recap} />
        <Steps.Screen name="BookingShow">{() => null}</Steps.Screen>
      </Steps.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
  // The zip code marks the basket as started. Without it the reset would freeze nothing, and the
  // text would follow the store.
  await act(() => store.dispatch(setBasketAttributeValue('address', { zip_code: '75009' })));
  await write('Ring twice');
  await fireEvent.press(screen.getByText('modification: Ring twice'));
  await write('Something else');
  expect(store.getState().basket).toMatchObject({ mode: 'creation', comments: 'Something else' });
  expect(screen.getByText('modification: Ring twice')).toBeOnTheScreen();

  // The copy is replaced in a focus effect, so the screen has to lose focus before it can regain
  // it.
  await act(() => navigationRef.navigate('BookingShow' as never));
  await act(() => navigationRef.goBack());
  expect(screen.getByText('creation: Something else')).toBeOnTheScreen();
});
