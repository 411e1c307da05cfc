import type { ErrorNotifier } from '@tolvik/common/errorNotifier';
import { buildConfig } from '@/data/config/buildConfig';
import { isProduction } from '@/data/config/environment';
import { release } from '@/data/config/release';
import { errorReports } from '@/integrations/errorReports/errorReports';

/** Nobody is left to hear that the reports themselves fail. */
const tryTo = (report: () => void) => {
  try {
    report();
  } catch {}
};

export const startErrorReports = () =>
  tryTo(() =>
    errorReports.start({
      dsn: buildConfig.SENTRY_API_KEY,
      environment: isProduction() ? 'production' : 'staging',
      release,
    }),
  );

export const followNavigation = (navigationRef: object) =>
  tryTo(() => errorReports.followNavigation(navigationRef));

export const errorReporter: ErrorNotifier = {
  notify: (error) => tryTo(() => errorReports.capture(error)),
  setUser: (user) =>
    tryTo(() =>
      errorReports.setUser(
        user && { id: user.public_id, email: user.email, username: `${user.first_name} ${user.last_name}` },
      ),
    ),
};
