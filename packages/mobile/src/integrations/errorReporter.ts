import type { ErrorNotifier } from '@tolvik/common/errorNotifier';
import { buildConfig } from '@/data/config/buildConfig';
import { isProduction } from '@/data/config/environment';
import { release } from '@/data/config/release';
import { errors } from '@/integrations/errors';

/** Nobody is left to hear that the reports themselves fail. */
const tryTo = (report: () => void) => {
  try {
    report();
  } catch {}
};

export const startErrorReports = () =>
  tryTo(() =>
    errors.start({
      dsn: buildConfig.SENTRY_API_KEY,
      environment: isProduction() ? 'production' : 'staging',
      release,
    }),
  );

export const followNavigation = (navigationRef: object) =>
  tryTo(() => errors.followNavigation(navigationRef));

export const errorReporter: ErrorNotifier = {
  notify: (error) => tryTo(() => errors.capture(error)),
  setUser: (user) =>
    tryTo(() =>
      errors.setUser(
        user && { id: user.public_id, email: user.email, username: `${user.first_name} ${user.last_name}` },
      ),
    ),
};
