import { hasPendingChange } from '@/data/http/pendingChanges';
import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { getOpenTab } from '@/navigation/getOpenTab';
import { hasOpenDialog } from '@/ui/modals/dialogQueue';

/** The account tab contains the sign-in form until the customer is signed in. */
const isFormOpen = () => getOpenTab() === 'MyAccount' && !store.getState().users.isSignedIn;

/**
 * Whether nothing is open that a restart of the app would interrupt. Running changes need two questions: the store sends
 * some of them without React Query, and a payment has no pending request while the bank confirms it.
 */
export const canRestart = () =>
  getOpenTab() !== undefined &&
  !isFormOpen() &&
  !hasOpenDialog() &&
  !hasPendingChange() &&
  queryClient.isMutating() === 0;
