import { getStoredUuid } from './deviceId';

it('creates the id once and keeps it', async () => {
  const id = await getStoredUuid();
  expect(id).toMatch(/\w/);
  expect(await getStoredUuid()).toBe(id);
});
