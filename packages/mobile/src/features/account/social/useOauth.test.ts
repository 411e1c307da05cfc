import { act, renderHook } from '@testing-library/react-native';
import { social } from '@/integrations/social/social';
import { withProviders } from '../../../../jest/withProviders';
import { useOauth } from './useOauth';

it('ignores the first provider when the customer has started a login with another one', async () => {
  const answers: ((credentials: { accessToken: string }) => void)[] = [];
  jest.spyOn(social, 'logIn').mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const oauthConnect = jest.fn(() => () => undefined);
  const { result } = await renderHook(() => useOauth(oauthConnect), withProviders());

  await act(() => {
    result.current.googleLogin();
    result.current.facebookLogin();
  });
  await act(() => answers[0]?.({ accessToken: 'google-token' }));
  expect(oauthConnect).not.toHaveBeenCalled();
  await act(() => answers[1]?.({ accessToken: 'of Facebook' }));
  expect(oauthConnect).toHaveBeenCalledWith({ provider: 'facebook', accessToken: 'of Facebook' });
  expect(result.current.submitted).toBe('facebook');
});
