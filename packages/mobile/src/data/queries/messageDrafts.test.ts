import { act, renderHook } from '@testing-library/react-native';
import { clearDrafts, returnToDraft, useDraft, writeDraft } from './messageDrafts';

afterEach(() => act(clearDrafts));

it('returns messages in the order in which they were written, whichever failed first', async () => {
  const { result } = await renderHook(() => useDraft('order_1'));
  await act(() => writeDraft('order_1', 'Three'));
  await act(() => returnToDraft('order_1', 'Two', 2));
  await act(() => returnToDraft('order_1', 'One', 1));
  expect(result.current).toBe('One\nTwo\nThree');
});
