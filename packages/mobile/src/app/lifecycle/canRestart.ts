import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import { hasOpenDialog } from '@/ui/modals/dialogQueue';

/** The tab in front, or `undefined` while a screen or sheet is open above the tabs. */
const getOpenTab = () => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const [mainStack, ...sheets] = root?.routes ?? [];
  const [mainTabs, ...screens] = mainStack?.state?.routes ?? [];
  if (mainTabs?.name !== 'MainTabs' || sheets.length + screens.length > 0) return undefined;
  const { routes = [], index = 0 } = mainTabs.state ?? {};
  return routes[index]?.name;
};

/** Whether a restart of the app would interrupt nothing: no booking, no form, no dialog, and no change being sent. */
export const canRestart = () => {
  const tab = getOpenTab();
  // The account tab contains the sign-in form until the customer is signed in.
  const isFormOpen = tab === 'MyAccount' && !store.getState().users.isSignedIn;
  return tab !== undefined && !isFormOpen && !hasOpenDialog() && queryClient.isMutating() === 0;
};
