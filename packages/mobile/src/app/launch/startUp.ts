import { errorNotifier } from '@tolvik/common/errorNotifier';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setPageLanguage } from '@/app/launch/setPageLanguage';
import { buildConfig } from '@/core/config/buildConfig';
import { userAgent } from '@/core/config/device';
import { getDeviceLocale } from '@/core/config/deviceLocale';
import { setCountry } from '@/data/session/country';
import { actions } from '@/data/store/actions';
import type { Dispatch } from '@/data/store/conventions/actions';
import type { WithUsers } from '@/data/store/slices/users/selectors';
import { initialize } from './initialize';
import { setCalendarLocale } from './setCalendarLocale';

/**
 * Initializes the app and sends the three requests that the first screen needs. `Loader` reads their state from the
 * store.
 */
export const startUp = async (dispatch: Dispatch<WithUsers>) => {
  await initialize({
    appName: userAgent(buildConfig.APP_AGENT),
    baseURL: buildConfig.TOLVIK_BASE_URL + buildConfig.API_BASE_PATH,
    errorNotifier,
    i18nConfig: { translations: mobile, locale: getDeviceLocale() },
    setCountry,
  });
  setCalendarLocale();
  setPageLanguage();
  dispatch(actions.users.setInitial());
  dispatch(actions.universes.fetch());
  dispatch(actions.config.fetch());
};
