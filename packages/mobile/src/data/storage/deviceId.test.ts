import { getStoredUuid } from './deviceId';

it('names the phone once and for all', async () => {
  const name = await getStoredUuid();
  expect(name).toMatch(/\w/);
  expect(await getStoredUuid()).toBe(name);
});
