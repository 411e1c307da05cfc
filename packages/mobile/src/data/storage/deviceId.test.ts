import { getStoredUuid } from './deviceId';

it('creates the id once and keeps it', async () => {
  const name = await getStoredUuid();
  expect(name).toMatch(/\w/);
  expect(await getStoredUuid()).toBe(name);
});
