/*
 * Checks that a step inside LastStep goes on showing the sent request after the basket is reset
 * and refilled. No navigation is involved, because the kept state lasts as long as the component
 * is mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createStore, useAppDispatch, useAppSelector } from '@/data/store/store';
import { inApp } from '../../../../jest/inApp';
import { LastStep } from './LastStep';

const { setBasketAttributeValue, reset } = actions.basket;

function Comment() {
  const dispatch = useAppDispatch();
  const { comments, mode } = useAppSelector(({ basket }) => basket);
  return <Text onPress={() => dispatch(reset())}>{`${mode}: ${comments}`}</Text>;
}

it('shows the request until its end, and nothing of the next one', async () => {
  const store = createStore();
  const write = (text: string) => act(() => store.dispatch(setBasketAttributeValue('comments', text)));
  store.dispatch(setBasketAttributeValue('mode', 'modification'));
  await render(
    <LastStep>
      <Comment />
    </LastStep>,
    inApp(store),
  );
  // A basket counts as a request once it has a zip code, and only then does the reset leave
  // something to keep.
  await act(() => store.dispatch(setBasketAttributeValue('address', { zip_code: '75009' })));
  await write('Ring twice');
  await fireEvent.press(screen.getByText('modification: Ring twice'));
  await write('Something else');
  // The store itself holds the new comment, so the old text below can only come from the kept
  // state.
  expect(store.getState().basket).toMatchObject({ mode: 'creation', comments: 'Something else' });
  expect(screen.getByText('modification: Ring twice')).toBeOnTheScreen();
});
