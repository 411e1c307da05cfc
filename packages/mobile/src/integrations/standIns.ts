import type { SocialCredentials } from './social/social';

/**
 * Stubs for the outside services, in browsers and tests. They record every call, can be made to fail, and return the
 * responses that a test has chosen. Only `.web.ts` files import this module, so phone builds do not contain it.
 */
export type Service =
  | 'push'
  | 'links'
  | 'analytics'
  | 'attribution'
  | 'firebase'
  | 'facebook'
  | 'messenger'
  | 'errors'
  | 'experiments'
  | 'social'
  | 'payment'
  | 'updates'
  | 'browser'
  | 'webView'
  | 'rating'
  | 'share'
  | 'files';

type StandInCall = { service: Service; operation: string; args: unknown[] };

const createSignal = <Value>() => {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit: (value: Value) => {
      for (const listener of [...listeners]) listener(value);
    },
    listen: (listener: (value: Value) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

/** Responses that a test has chosen. Each is used once. */
const createAnswers = <Answer>() => {
  const answers = new Map<string, Answer>();
  return {
    give: (question: string, answer: Answer) => {
      answers.set(question, answer);
    },
    take: (question: string) => {
      const answer = answers.get(question);
      answers.delete(question);
      return answer;
    },
  };
};

type SocialAnswer = 'cancel' | SocialCredentials;
type PaymentAnswer = { id?: string; error?: string; after?: number };

export const arrivingLinks = createSignal<string>();
export const shownPushes = createSignal<object | undefined>();
export const tappedPushes = createSignal<object | undefined>();
export const permissionAnswers = createSignal<'granted' | 'refused'>();
export const postedMessages = createSignal<{ text: string; origin?: string }>();
export const socialAnswers = createAnswers<SocialAnswer>();
export const paymentAnswers = createAnswers<PaymentAnswer>();

const calls: StandInCall[] = [];
const failing = new Set<Service>();

export const standIns = {
  calls,
  fail: (service: Service) => {
    failing.add(service);
  },
  links: { open: arrivingLinks.emit },
  push: { show: shownPushes.emit, tap: tappedPushes.emit, permission: permissionAnswers.emit },
  social: { answer: socialAnswers.give },
  payment: { answer: paymentAnswers.give },
  webView: { post: (text: string, origin?: string) => postedMessages.emit({ text, origin }) },
};

/** Returns a function that records a call to the service. It throws after `standIns.fail(service)`. */
export const recordCalls =
  (service: Service) =>
  (operation: string, ...args: unknown[]) => {
    calls.push({ service, operation, args });
    if (failing.has(service)) throw new Error(`The service ${service} fails`);
  };

/** For tests: deletes the recorded calls, and lets all services work again. */
export const resetStandIns = () => {
  calls.length = 0;
  failing.clear();
};

declare global {
  interface Window {
    standIns?: typeof standIns;
  }
}

if (typeof window !== 'undefined') window.standIns = standIns;
