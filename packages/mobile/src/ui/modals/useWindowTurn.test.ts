import { act, renderHook } from '@testing-library/react-native';

const { useWindowTurn } = jest.requireActual<typeof import('./useWindowTurn')>('./useWindowTurn');

const useTwoModals = ({ open }: { open: 'first' | 'second' }) => [
  useWindowTurn(open === 'first'),
  useWindowTurn(open === 'second'),
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('on iOS, opens a modal only after the previous one has closed', async () => {
  const { result, rerender } = await renderHook(useTwoModals, { initialProps: { open: 'first' } });
  expect(result.current).toEqual([true, false]);
  await rerender({ open: 'second' });
  expect(result.current).toEqual([false, false]);
  await act(() => jest.advanceTimersByTime(500));
  expect(result.current).toEqual([false, true]);
});
