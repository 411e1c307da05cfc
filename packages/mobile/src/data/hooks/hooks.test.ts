import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useClock } from './useClock';
import { useCounter } from './useCounter';
import { useSubmitApi } from './useSubmitApi';

it('useCounter counts and resets', async () => {
  const { result } = await renderHook(() => useCounter());
  await act(() => {
    result.current.increment();
    result.current.increment();
    result.current.decrement();
  });
  expect(result.current.value).toBe(1);
  await act(() => result.current.reset());
  expect(result.current.value).toBe(0);
});

it('useClock is right as soon as the customer returns, although no interval has passed', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-29T07:00:00Z') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = await renderHook(() => useClock(60_000));
  const later = new Date('2027-03-29T07:06:00Z');
  jest.setSystemTime(later);
  await act(() => listen.mock.lastCall?.[1]('active'));
  expect(result.current.toDate()).toEqual(later);
  jest.useRealTimers();
});

describe('useSubmitApi', () => {
  const request = { isCalling: false, isSuccessful: false, errors: ['An older failure'] };
  const setUp = async (shouldResetOnSuccess: boolean) => {
    const onSuccess = jest.fn();
    const options = { apiCall: jest.fn(), onSuccess, shouldResetOnSuccess };
    const hook = await renderHook((state: typeof request) => useSubmitApi({ ...state, ...options }), {
      initialProps: request,
    });
    return { onSuccess, ...hook };
  };

  it('ignores the results of requests from before the submit', async () => {
    const { result, rerender, onSuccess } = await setUp(false);
    await rerender({ ...request, isSuccessful: true });
    expect(result.current.slice(1)).toEqual([false, []]);
    expect(onSuccess).not.toHaveBeenCalled();
  });

  it.each([
    ['keeps loading after a success', false, true],
    ['stops loading after a success if the form can be submitted again', true, false],
  ])('%s', async (_, shouldReset, isBusy) => {
    const { result, rerender, onSuccess } = await setUp(shouldReset);
    await act(() => result.current[0]());
    expect(result.current[2]).toEqual(['An older failure']);
    await rerender({ isCalling: true, isSuccessful: false, errors: [] });
    expect(result.current[1]).toBe(true);
    await rerender({ isCalling: false, isSuccessful: true, errors: [] });
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(result.current[1]).toBe(isBusy);
  });
});
