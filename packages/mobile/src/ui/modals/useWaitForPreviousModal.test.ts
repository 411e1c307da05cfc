import { act, renderHook } from '@testing-library/react-native';

const { useWaitForPreviousModal } =
  jest.requireActual<typeof import('./useWaitForPreviousModal')>('./useWaitForPreviousModal');

const useTwoModals = ({ open }: { open: 'first' | 'second' }) => [
  useWaitForPreviousModal(open === 'first'),
  useWaitForPreviousModal(open === 'second'),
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
