import { readFileSync } from 'node:fs';
import path from 'node:path';
import { readBuildSettings, readSettings } from '../../../settings';

it('names every wrong setting at once', () => {
  const read = () =>
    readSettings({ ENV: 'prod', BITRISE_BUILD: 'latest', SUPPORT_EMAIL: 'help@tolvik.example' });
  expect(read).toThrow(/ENV: .*\n.*BITRISE_BUILD: /);
  expect(read).not.toThrow('SUPPORT_EMAIL');
});

it('keeps the password of the staging site out of production builds', () => {
  const STAGING_HTTP_AUTH_CREDENTIALS = 'tester:secret';
  const read = (ENV: string) => readSettings({ ENV, STAGING_HTTP_AUTH_CREDENTIALS });
  expect(read('staging').STAGING_HTTP_AUTH_CREDENTIALS).toBe('tester:secret');
  expect(JSON.stringify(read('production'))).not.toContain('secret');
});

it('has an example of every setting, and of no other', () => {
  const example = readFileSync(path.join(__dirname, '../../../.env.example'), 'utf8');
  const listed = [...example.matchAll(/^(\w+)=/gm)].map(([, name]) => name);
  expect(listed.sort()).toEqual(Object.keys({ ...readSettings({}), ...readBuildSettings({}) }).sort());
});
