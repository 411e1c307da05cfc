/*
 * Checks the order of a draft: returned messages keep their own order, ahead of the typed text.
 */
import { act, renderHook } from '@testing-library/react-native';
import { clearDrafts, returnToDraft, useDraft, writeDraft } from './messageDrafts';

// Drafts outlive the component, so they must be cleared between tests.
afterEach(() => act(clearDrafts));

it('puts messages that could not be sent in front of what was typed since', async () => {
  const { result } = await renderHook(() => useDraft('order_1'));
  await act(() => writeDraft('order_1', 'Three'));
  await act(() => returnToDraft('order_1', 'One'));
  await act(() => returnToDraft('order_1', 'Two'));
  expect(result.current).toBe('One\nTwo\nThree');
});
