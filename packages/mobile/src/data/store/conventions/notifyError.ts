import type { errorNotifier } from '@tolvik/common/errorNotifier';

type Notifier = Pick<typeof errorNotifier, 'notify'>;

/** Frequent errors that are not caused by the app, so they are not reported. */
export const EXCLUDED_MESSAGES = [
  'Network request failed',
  'Email ou mot de passe incorrect',
  'Vous devez vous connecter ou vous enregistrer pour continuer',
  'Unknown error happened',
];

let notifier: Notifier | undefined;

export const init = (errorNotifier: Notifier) => {
  notifier = errorNotifier;
};

export const notifyError = (error: Error) => {
  if (!notifier)
    throw new Error('The error notifier needs to be initialized so that the onError callback can be used.');
  if (!EXCLUDED_MESSAGES.includes(error.message)) notifier.notify(error);
};
