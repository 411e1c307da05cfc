import { hasPendingChange } from '@/data/http/pendingChanges';
import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { getOpenTab } from '@/navigation/getOpenTab';
import { hasOpenDialog } from '@/ui/modals/dialogQueue';

/** The account tab contains the sign-in form until the customer is signed in. */
const isFormOpen = () => getOpenTab() === 'MyAccount' && !store.getState().users.isSignedIn;

/**
 * Whether a restart of the app would interrupt nothing. The last two lines find running changes: the first also those
 * that the store sends, the second also those that wait for a bank between two requests.
 */
export const canRestart = () =>
  getOpenTab() !== undefined &&
  !isFormOpen() &&
  !hasOpenDialog() &&
  !hasPendingChange() &&
  queryClient.isMutating() === 0;
