import { MutationCache, QueryClient } from '@tanstack/react-query';
import type { TextName } from '@tolvik/common/texts/TextKey';
import { isClientError } from '@/core/http/ApiError';
import { refetchInBackground } from './refetchInBackground';

const MAX_RETRIES = 1;

/**
 * Without a network, requests fail at once with an error. By default, React Query would pause them until the browser is
 * online.
 */
const networkMode = 'always';

const shouldRetry = (failures: number, error: Error) => !isClientError(error) && failures < MAX_RETRIES;

/** What a mutation changes. The text with this name tells the customer that it has failed. */
export type ChangeName = TextName<'alerts.failed_change'>;

declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: { change?: ChangeName; isInBackground?: boolean };
  }
}

/** `meta` of mutations that change nothing on screen: no refresh and no message when they fail. */
export const IN_BACKGROUND = { isInBackground: true };

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({
    // The server may have applied the change and only the response was lost, or the screen was out of date.
    onError: (_error, _variables, _result, { meta }, { client }) => {
      if (meta !== IN_BACKGROUND) refetchInBackground(client);
    },
  }),
  defaultOptions: {
    // `refetchOnReconnect` only works in browsers. Phones refetch when the customer returns to the app.
    queries: { retry: shouldRetry, networkMode, refetchOnReconnect: true },
    mutations: { networkMode },
  },
});
