import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { startSandbox } from '@tolvik/sandbox/server';
import { init } from '@/core/http/client';

export { CAMILLE, OLIVER } from '@tolvik/sandbox/records/customers';

export type Marketplace = Awaited<ReturnType<typeof startSandbox>>;

/** Starts a marketplace and sends the app's requests to it. Close it after the test. */
export const openMarketplace = async (): Promise<Marketplace> => {
  const sandbox = await startSandbox();
  init(`${sandbox.url}/api/v1`);
  setI18nConfig({ translations: mobile, locale: 'en', defaultLocale: 'en' });
  setDateLocale();
  return sandbox;
};
