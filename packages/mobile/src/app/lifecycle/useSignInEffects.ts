import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { type RootState, useAppDispatch } from '@/data/store/store';
import { useExperiment } from '@/integrations/experiments/ExperimentContext';
import { logAppOpened } from '@/integrations/tracking/signIns';

/** Runs after every sign-in and sign-out, whichever screen started it. */
export const useSignInEffects = (isSignedIn: boolean) => {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { loginExperimentUser, logoutExperimentUser } = useExperiment();

  const onChange = useEffectEvent((isCustomer: boolean) => {
    const customer = isCustomer ? getCurrentUser(store.getState()) : undefined;
    if (!customer) return logoutExperimentUser();
    dispatch(actions.users.fetchCustomer());
    loginExperimentUser(customer.public_id, customer.country_code);
    logAppOpened();
  });

  useEffect(() => onChange(isSignedIn), [isSignedIn]);
};
