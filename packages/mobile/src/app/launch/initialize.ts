import { getCurrentCountry, LOCALES_BY_COUNTRY } from '@tolvik/common/country';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import type { errorNotifier as ErrorNotifier } from '@tolvik/common/errorNotifier';
import { setI18nConfig, type Translations } from '@tolvik/common/texts/translate';
import { sharedTextValues } from '@/core/config/sharedTextValues';
import { init as initHttpClient } from '@/core/http/client';
import { init as initStoreErrors } from '@/data/store/conventions/notifyError';

type InitializeOptions = {
  appName: string;
  baseURL: string;
  errorNotifier: typeof ErrorNotifier;
  i18nConfig: { translations: Translations; locale: string };
  setCountry: () => Promise<void>;
};

/** The country comes first: it decides the default language for phones in other languages. */
export const initialize = async ({
  appName,
  baseURL,
  errorNotifier,
  i18nConfig,
  setCountry,
}: InitializeOptions) => {
  await setCountry();
  setI18nConfig({
    ...i18nConfig,
    notifier: errorNotifier.notify,
    defaultLocale: LOCALES_BY_COUNTRY[getCurrentCountry()],
    sharedValues: sharedTextValues,
  });
  setDateLocale();
  initHttpClient(baseURL, appName);
  initStoreErrors(errorNotifier);
};
