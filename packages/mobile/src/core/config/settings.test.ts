import { readFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnvFiles } from '@expo/env';
import { readBuildSettings, readSettings } from '../../../settings';

it('reports all invalid settings in one error', () => {
  const read = () =>
    readSettings({ ENV: 'prod', BITRISE_BUILD: 'latest', SUPPORT_EMAIL: 'help@tolvik.example' });
  expect(read).toThrow(/ENV: .*\n.*BITRISE_BUILD: /);
  expect(read).not.toThrow('SUPPORT_EMAIL');
});

it('does not include the password of the staging site in production builds', () => {
  const STAGING_HTTP_AUTH_CREDENTIALS = 'tester:secret';
  const read = (environment: object) => readSettings({ ...environment, STAGING_HTTP_AUTH_CREDENTIALS });
  expect(read({ APP_ENV: 'staging' }).STAGING_HTTP_AUTH_CREDENTIALS).toBe('tester:secret');
  for (const name of ['ENV', 'APP_ENV'])
    expect(JSON.stringify(read({ [name]: 'production' }))).not.toContain('secret');
});

const EXAMPLE = path.join(__dirname, '../../../.env.example');

it('lists every setting in .env.example, and no other', () => {
  const listed = [...readFileSync(EXAMPLE, 'utf8').matchAll(/^(\w+)=/gm)].map(([, name]) => name);
  const { ENV, ...others } = { ...readSettings({}), ...readBuildSettings({}) };
  expect(listed.sort()).toEqual(['APP_ENV', ...Object.keys(others)].sort());
});

it('uses the defaults when .env.example is copied to .env', () => {
  const { env } = parseEnvFiles([EXAMPLE], { systemEnv: {} });
  expect(readSettings(env)).toEqual(readSettings({}));
});
