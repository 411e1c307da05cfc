import { getCurrentCountry, LOCALES_BY_COUNTRY } from '@tolvik/common/country';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { setPageLanguage } from '@/app/launch/setPageLanguage';
import { buildConfig } from '@/core/config/buildConfig';
import { userAgent } from '@/core/config/device';
import { getDeviceLocale } from '@/core/config/deviceLocale';
import { sharedTextValues } from '@/core/config/sharedTextValues';
import { init as initHttpClient } from '@/core/http/client';
import { setCountry } from '@/data/session/country';
import { actions } from '@/data/store/actions';
import type { Dispatch } from '@/data/store/conventions/actions';
import { init as initStoreErrors } from '@/data/store/conventions/notifyError';
import type { WithUsers } from '@/data/store/slices/users/selectors';
import { setCalendarLocale } from './setCalendarLocale';

/** The country comes first: it decides the default language for phones in other languages. */
const initialize = async () => {
  await setCountry();
  setI18nConfig({
    translations: mobile,
    locale: getDeviceLocale(),
    defaultLocale: LOCALES_BY_COUNTRY[getCurrentCountry()],
    notifier: errorNotifier.notify,
    sharedValues: sharedTextValues,
  });
  setDateLocale();
  setCalendarLocale();
  setPageLanguage();
  initHttpClient(buildConfig.TOLVIK_BASE_URL + buildConfig.API_BASE_PATH, userAgent(buildConfig.APP_AGENT));
  initStoreErrors(errorNotifier);
};

/**
 * Initializes the app and sends the three requests that the first screen needs. `Loader` reads their state from the
 * store.
 */
export const startUp = async (dispatch: Dispatch<WithUsers>) => {
  await initialize();
  dispatch(actions.users.setInitial());
  dispatch(actions.universes.fetch());
  dispatch(actions.config.fetch());
};
