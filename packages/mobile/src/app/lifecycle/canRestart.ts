import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { getOpenTab } from '@/navigation/getOpenTab';
import { hasOpenDialog } from '@/ui/modals/dialogQueue';

/** Whether a restart of the app would interrupt nothing: no booking, no form, no dialog, and no change being sent. */
export const canRestart = () => {
  const tab = getOpenTab();
  // The account tab contains the sign-in form until the customer is signed in.
  const isFormOpen = tab === 'MyAccount' && !store.getState().users.isSignedIn;
  return tab !== undefined && !isFormOpen && !hasOpenDialog() && queryClient.isMutating() === 0;
};
