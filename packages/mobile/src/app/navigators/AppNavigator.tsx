import { useDeferredValue, useEffect, useSyncExternalStore } from 'react';
import { useLinks } from '@/app/incoming/useLinks';
import { usePushes } from '@/app/incoming/usePushes';
import { RefetchOnReturn } from '@/app/lifecycle/RefetchOnReturn';
import { RestartBookingOnCountryChange } from '@/app/lifecycle/RestartBookingOnCountryChange';
import { useCatalogueRetry } from '@/app/lifecycle/useCatalogueRetry';
import { useRouteTracker } from '@/app/lifecycle/useRouteTracker';
import { useSignInEffects } from '@/app/lifecycle/useSignInEffects';
import { useGetFeaturesQuery } from '@/data/queries/features';
import { useAppSelector } from '@/data/store/store';
import { CleaningPromoModal } from '@/features/basket/CleaningPromoModal/CleaningPromoModal';
import { navigationRef } from '@/navigation/navigationRef';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { fetchLazyScreens } from './loadLazyScreen';
import { MainNavigator } from './MainNavigator';

const subscribeToRoutes = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Whether the first screen has replaced the loader. */
const isLoaderGone = () => {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route !== undefined && route.name !== 'Loader';
};

/** All screens, with the listeners for links, push notifications, sign-ins and the app state. */
export function AppNavigator() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const hasLaunched = useSyncExternalStore(subscribeToRoutes, isLoaderGone);
  // Deferred, so that the first screen renders before the components that depend on this value.
  const isFirstScreenRendered = useDeferredValue(hasLaunched);

  usePushes({ isSignedIn, hasLaunched });
  useSignInEffects(isSignedIn);
  useCatalogueRetry(isSignedIn && hasLaunched);
  useLinks({ isSignedIn, hasLaunched });
  useRouteTracker();

  useEffect(() => {
    if (isFirstScreenRendered) fetchLazyScreens();
  }, [isFirstScreenRendered]);

  return (
    <>
      <ErrorBoundary>
        {hasLaunched ? <FetchFeatures /> : null}
        {isFirstScreenRendered ? (
          <>
            <RefetchOnReturn />
            <CleaningPromoModal />
          </>
        ) : null}
      </ErrorBoundary>
      <MainNavigator />
      {/* After the navigator: effects run in this order, and the sign-in screens must return to the booking first. */}
      {isFirstScreenRendered ? <RestartBookingOnCountryChange /> : null}
    </>
  );
}

/** Renders nothing. Fetches the feature flags before the first screen sends its own requests. */
function FetchFeatures() {
  useGetFeaturesQuery();
  return null;
}
