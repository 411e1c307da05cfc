import { act, renderHook } from '@testing-library/react-native';
import { useModalObject } from './useModalObject';

it('keeps its value when it is opened again without one', async () => {
  const { result } = await renderHook(() => useModalObject<string>());
  await act(() => result.current.open('massage'));
  await act(() => result.current.close());
  expect(result.current).toMatchObject({ isOpen: false, value: 'massage' });
  await act(() => result.current.open());
  expect(result.current).toMatchObject({ isOpen: true, value: 'massage' });
});

it('stores a function as its value without calling it', async () => {
  const retry = jest.fn();
  const { result } = await renderHook(() => useModalObject<() => void>());
  await act(() => result.current.open(retry));
  expect(result.current.value).toBe(retry);
  expect(retry).not.toHaveBeenCalled();
});

it('calls onClose even if the dialog is already closed', async () => {
  const onClose = jest.fn();
  const { result } = await renderHook(() => useModalObject(onClose));
  await act(() => result.current.close());
  expect(onClose).toHaveBeenCalledTimes(1);
});
