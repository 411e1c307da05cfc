type ErrorSeverity = 'error' | 'warning' | 'info';

type ReportedUser = {
  public_id?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
};

export type ErrorNotifier = {
  notify: (error: Error, severity: ErrorSeverity) => void;
  setUser: (user: ReportedUser | null) => void;
};

const notifiers: ErrorNotifier[] = [];

export const registerErrorNotifier = (notifier: ErrorNotifier) => {
  notifiers.push(notifier);
};

/** Forwards errors to all registered notifiers, such as the error-reporting service. */
export const errorNotifier = {
  notify: (error: Error, severity: ErrorSeverity = 'error') => {
    for (const notifier of notifiers) notifier.notify(error, severity);
  },
  setUser: (user: ReportedUser | null) => {
    for (const notifier of notifiers) notifier.setUser(user);
  },
};
