import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { social } from './social';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: jest.fn(),
    hasPreviousSignIn: jest.fn(),
    signIn: jest.fn(),
    signOut: jest.fn(),
  },
}));
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  AppleAuthenticationCredentialState: { REVOKED: 0, AUTHORIZED: 1 },
  signInAsync: jest.fn(),
  getCredentialStateAsync: jest.fn(),
}));
jest.mock('react-native-fbsdk-next', () => ({
  LoginManager: { logInWithPermissions: jest.fn(), logOut: jest.fn() },
  AccessToken: { getCurrentAccessToken: jest.fn() },
}));

/** Mocks the part of a provider's response that we read. */
const mockResponse = (method: unknown, value: unknown) => (method as jest.Mock).mockResolvedValueOnce(value);

it.each([
  ['a customer', false, { accessToken: 'token', userID: '7' }, { accessToken: 'token', userID: '7' }],
  ['a token without a user id', false, { accessToken: 'token' }, undefined],
  ['no token', false, null, undefined],
  ['an old token after a cancelled login', true, { accessToken: 'old', userID: '7' }, undefined],
])('handles %s from Facebook', async (_, isCancelled, token, credentials) => {
  mockResponse(LoginManager.logInWithPermissions, { isCancelled });
  mockResponse(AccessToken.getCurrentAccessToken, token);
  expect(await social.logIn('facebook')).toEqual(credentials);
});

it.each([
  ['a customer', 'token', { accessToken: 'token' }],
  ['no token', null, undefined],
])('handles %s from Google', async (_, idToken, credentials) => {
  mockResponse(GoogleSignin.signIn, { type: 'success', data: { idToken } });
  expect(await social.logIn('google')).toEqual(credentials);
});

it('fails when the customer cancels the Google login', async () => {
  mockResponse(GoogleSignin.signIn, { type: 'cancelled', data: null });
  await expect(social.logIn('google')).rejects.toThrow('cancelled');
});

const { AUTHORIZED, REVOKED } = Apple.AppleAuthenticationCredentialState;
const PERSON = {
  user: '7',
  identityToken: 'token',
  authorizationCode: 'code',
  fullName: { givenName: 'Nora', familyName: 'Hughes' },
};

it.each([
  ['a new customer', PERSON, AUTHORIZED, { accessToken: 'token', firstName: 'Nora', lastName: 'Hughes' }],
  ['a known customer', { ...PERSON, fullName: null }, AUTHORIZED, { accessToken: 'token' }],
  ['a customer who has revoked our access', PERSON, REVOKED, undefined],
  ['no token', { ...PERSON, identityToken: null }, AUTHORIZED, undefined],
])('handles %s from Apple', async (_, person, state, credentials) => {
  mockResponse(Apple.signInAsync, person);
  mockResponse(Apple.getCredentialStateAsync, state);
  expect(await social.logIn('apple')).toEqual(credentials);
  expect(Apple.getCredentialStateAsync).toHaveBeenCalledWith('7');
});

it('signs out of Facebook, and of Google only if the customer used it', async () => {
  const hasAccount = jest.mocked(GoogleSignin.hasPreviousSignIn).mockReturnValueOnce(false);
  await social.logOut();
  expect(LoginManager.logOut).toHaveBeenCalledTimes(1);
  expect(GoogleSignin.signOut).not.toHaveBeenCalled();

  hasAccount.mockReturnValueOnce(true);
  await social.logOut();
  const [configured] = jest.mocked(GoogleSignin.configure).mock.invocationCallOrder;
  const [signedOut] = jest.mocked(GoogleSignin.signOut).mock.invocationCallOrder;
  expect(configured).toBeLessThan(Number(signedOut));
});
