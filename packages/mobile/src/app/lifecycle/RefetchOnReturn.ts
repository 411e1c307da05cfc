import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useStore } from 'react-redux';
import { useFeature } from '@/data/queries/features';
import { retryEndingSessions } from '@/data/session/phoneRegistration';
import { actions } from '@/data/store/actions';
import { isStateCacheExpired } from '@/data/store/conventions/isStateCacheExpired';
import { areTimeSlotsOutdated } from '@/data/store/slices/basket/selectors/appointment';
import { type RootState, useAppDispatch } from '@/data/store/store';
import { useExperiment } from '@/integrations/experiments/ExperimentContext';
import { handleIntercomPushMessage } from '@/integrations/messenger/messengerService';

/** Renders nothing. Refetches what may have changed while the app was in the background. */
export function RefetchOnReturn() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { refetch } = useExperiment();
  const isCacheEnabled = useFeature('app_cache_universes_and_config');
  const lastState = useRef<AppStateStatus>(undefined);

  const onReturn = useEffectEvent(() => {
    const state = store.getState();
    const { universes, users } = state;
    refetch();
    if (!isCacheEnabled || isStateCacheExpired(universes)) {
      dispatch(actions.universes.fetch());
      dispatch(actions.config.fetch());
    }
    if (areTimeSlotsOutdated(state)) dispatch(actions.basket.refetchTimeSlots());
    if (users.isSignedIn) dispatch(actions.users.fetchCustomer());
    else retryEndingSessions();
    handleIntercomPushMessage();
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const wasAway = lastState.current === 'inactive' || lastState.current === 'background';
      lastState.current = state;
      if (wasAway && state === 'active') onReturn();
    });
    return () => subscription.remove();
  }, []);

  return null;
}
