import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/data/store/store';
import { social } from '@/integrations/social';
import { useOauth } from './useOauth';

it('forgets a login that the customer left open for another', async () => {
  const answers: ((credentials: { accessToken: string }) => void)[] = [];
  jest.spyOn(social, 'logIn').mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const oauthConnect = jest.fn(() => () => undefined);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createStore()}>{children}</Provider>
  );
  const { result } = await renderHook(() => useOauth(oauthConnect), { wrapper });

  await act(() => {
    result.current.googleLogin();
    result.current.facebookLogin();
  });
  await act(() => answers[0]?.({ accessToken: 'of Google' }));
  expect(oauthConnect).not.toHaveBeenCalled();
  await act(() => answers[1]?.({ accessToken: 'of Facebook' }));
  expect(oauthConnect).toHaveBeenCalledWith({ provider: 'facebook', accessToken: 'of Facebook' });
  expect(result.current.submitted).toBe('facebook');
});
