import { errorNotifier } from '@tolvik/common/errorNotifier';
import { useStore } from 'react-redux';
import { useLinks } from '@/app/incoming/useLinks';
import { usePushes } from '@/app/incoming/usePushes';
import { useHasLaunched } from '@/app/launch/useHasLaunched';
import { RefreshOnReturn } from '@/app/lifecycle/RefreshOnReturn';
import { trackRoute } from '@/app/lifecycle/trackRoute';
import { useCustomerChange } from '@/app/lifecycle/useCustomerChange';
import { useRouteTracker } from '@/app/lifecycle/useRouteTracker';
import { type RootState, useAppSelector } from '@/data/store/store';
import { MainNavigator } from './MainNavigator';

/** The screens, connected to what happens outside of them. */
export function AppNavigator() {
  const store = useStore<RootState>();
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const hasLaunched = useHasLaunched();

  usePushes({ isSignedIn, hasLaunched });
  useCustomerChange(isSignedIn);
  useLinks({ isSignedIn, hasLaunched });
  useRouteTracker((routeName) => trackRoute(routeName, store.getState()), errorNotifier.notify);

  return (
    <>
      {hasLaunched ? <RefreshOnReturn /> : null}
      <MainNavigator />
    </>
  );
}
