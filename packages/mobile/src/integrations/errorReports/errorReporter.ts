import type { ErrorNotifier } from '@tolvik/common/errorNotifier';
import { buildConfig } from '@/core/config/buildConfig';
import { isProduction } from '@/core/config/environment';
import { release } from '@/core/config/release';
import { errorReports } from '@/integrations/errorReports/errorReports';

/** Ignores errors, because reporting a failed report would loop. */
const ignoreErrors = (report: () => void) => {
  try {
    report();
  } catch {}
};

export const startErrorReports = () =>
  ignoreErrors(() =>
    errorReports.start({
      dsn: buildConfig.SENTRY_API_KEY,
      environment: isProduction() ? 'production' : 'staging',
      release,
    }),
  );

export const followNavigation = (navigationRef: object) =>
  ignoreErrors(() => errorReports.followNavigation(navigationRef));

export const errorReporter: ErrorNotifier = {
  notify: (error) => ignoreErrors(() => errorReports.capture(error)),
  setUser: (user) =>
    ignoreErrors(() =>
      errorReports.setUser(
        user && { id: user.public_id, email: user.email, username: `${user.first_name} ${user.last_name}` },
      ),
    ),
};
