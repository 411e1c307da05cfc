import { readSettings } from '../../../settings';

it('names all wrong settings in one error', () => {
  const read = () => readSettings({ ENV: 'prod', BITRISE_BUILD: 'latest', SUPPORT_EMAIL: 'a@b.example' });
  expect(read).toThrow(/: ENV, BITRISE_BUILD$/);
});

it('does not include the password of the staging site in production builds', () => {
  const STAGING_HTTP_AUTH_CREDENTIALS = 'tester:secret';
  const read = (environment: object) => readSettings({ ...environment, STAGING_HTTP_AUTH_CREDENTIALS });
  expect(read({ APP_ENV: 'staging' }).STAGING_HTTP_AUTH_CREDENTIALS).toBe('tester:secret');
  for (const name of ['ENV', 'APP_ENV'])
    expect(JSON.stringify(read({ [name]: 'production' }))).not.toContain('secret');
});
