import { act, renderHook } from '@testing-library/react-native';
import { social } from '@/integrations/social/social';
import { withProviders } from '@/testing/withProviders';
import { useOauth } from './useOauth';

it('ignores the first provider when the customer has started a login with another provider', async () => {
  const resolvers: ((credentials: { accessToken: string }) => void)[] = [];
  jest.spyOn(social, 'logIn').mockImplementation(() => new Promise((resolve) => resolvers.push(resolve)));
  const oauthConnect = jest.fn(() => () => undefined);
  const { result } = await renderHook(() => useOauth(oauthConnect), withProviders());

  await act(() => {
    result.current.googleLogin();
    result.current.facebookLogin();
  });
  await act(() => resolvers[0]?.({ accessToken: 'google-token' }));
  expect(oauthConnect).not.toHaveBeenCalled();
  await act(() => resolvers[1]?.({ accessToken: 'facebook-token' }));
  expect(oauthConnect).toHaveBeenCalledWith({ provider: 'facebook', accessToken: 'facebook-token' });
  expect(result.current.submitted).toBe('facebook');
});
