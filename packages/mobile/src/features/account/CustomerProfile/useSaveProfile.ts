import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useSubmitApi } from '@/data/hooks/useSubmitApi';
import { followThunk } from '@/data/queries/followThunk';
import { getChanges } from '@/data/session/profileChanges';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import type { ProfileForm } from './useProfileForm';

/** Saves the profile, and opens a dialog when the customer leaves with unsaved changes. */
export const useSaveProfile = ({ profile, changes, isChanged, edits, setEdits }: ProfileForm) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { isUpdating, isUpdated, errors } = useAppSelector(({ users }) => users);
  const sentProfile = useRef(profile);
  /** `value` is the navigation action that the dialog interrupted. */
  const unsavedChangesModal = useModalObject<NavigationAction>();

  const leave = () => {
    unsavedChangesModal.close();
    if (unsavedChangesModal.value) navigation.dispatch(unsavedChangesModal.value);
    else navigation.popTo('MainTabs', { screen: 'MyAccount' });
  };

  const [save, isSaving, serverErrors] = useSubmitApi({
    isCalling: isUpdating,
    isSuccessful: isUpdated,
    errors,
    apiCall: () => {
      sentProfile.current = profile;
      followThunk('profile', dispatch(actions.users.update(changes)));
    },
    onSuccess: () => {
      const unsavedEdits = getChanges(sentProfile.current, edits);
      setEdits(unsavedEdits);
      if (Object.keys(unsavedEdits).length > 0) unsavedChangesModal.close();
      else leave();
    },
    shouldResetOnSuccess: true,
  });

  // The server may format a phone number or a name differently. That is not an unsaved change.
  const isSaved = isSaving && isUpdated;
  usePreventRemove(isChanged && !isSaved, ({ data }) => unsavedChangesModal.open(data.action));

  return { save, isSaving, serverErrors, unsavedChangesModal, leave };
};
