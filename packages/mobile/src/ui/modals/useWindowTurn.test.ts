import { act, renderHook } from '@testing-library/react-native';

const { useWindowTurn } = jest.requireActual<typeof import('./useWindowTurn')>('./useWindowTurn');

const useWindows = ({ open }: { open: 'first' | 'second' }) => [
  useWindowTurn(open === 'first'),
  useWindowTurn(open === 'second'),
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('lets a window slide away on iOS before the next one opens', async () => {
  const { result, rerender } = await renderHook(useWindows, { initialProps: { open: 'first' } });
  expect(result.current).toEqual([true, false]);
  await rerender({ open: 'second' });
  expect(result.current).toEqual([false, false]);
  await act(() => jest.advanceTimersByTime(500));
  expect(result.current).toEqual([false, true]);
});
