import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useSubmitApi } from '@/data/hooks/useSubmitApi';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import { getLaterEdits } from './profileEdits';
import type { ProfileForm } from './useProfileForm';

/** Saves the profile, and asks whoever leaves with unsaved changes what to do with them. */
export const useSaveProfile = ({ profile, isChanged, edits, setEdits }: ProfileForm) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { isUpdating, isUpdated, errors } = useAppSelector(({ users }) => users);
  const sent = useRef(profile);
  /** Holds where the customer was going. */
  const question = useModalObject<NavigationAction>();

  const leave = () => {
    question.close();
    if (question.value) navigation.dispatch(question.value);
    else navigation.popTo('MainTabs', { screen: 'MyAccount' });
  };

  const [save, isSaving, serverErrors] = useSubmitApi({
    isCalling: isUpdating,
    isSuccessful: isUpdated,
    errors,
    apiCall: () => {
      sent.current = profile;
      dispatch(actions.users.update(profile));
    },
    onSuccess: () => {
      const laterEdits = getLaterEdits(edits, sent.current);
      setEdits(laterEdits);
      if (Object.keys(laterEdits).length > 0) question.close();
      else leave();
    },
    shouldResetOnSuccess: true,
  });

  // The marketplace may write a phone number or a name its own way: that is no change of the customer's.
  const isSaved = isSaving && isUpdated;
  usePreventRemove(isChanged && !isSaved, ({ data }) => question.open(data.action));

  return { save, isSaving, serverErrors, question, leave };
};
