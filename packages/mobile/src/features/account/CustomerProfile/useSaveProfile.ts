import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useSubmitApi } from '@/data/hooks/useSubmitApi';
import { followThunk } from '@/data/queries/followThunk';
import { hasChanges } from '@/data/session/profileChanges';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import type { ProfileForm } from './useProfileForm';

/** Saves the profile and leaves the screen. Opens a dialog when the customer leaves with unsaved changes. */
export const useSaveProfile = ({ profile, changes, isChanged, setSaved }: ProfileForm) => {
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
    apiCall: async () => {
      sentProfile.current = profile;
      await followThunk('profile', dispatch(actions.users.update(changes)));
      unsavedChangesModal.close();
    },
    onSuccess: () => {
      setSaved(sentProfile.current);
      // The customer may have typed more during the request.
      if (!hasChanges(sentProfile.current, profile)) leave();
    },
    shouldResetOnSuccess: true,
  });

  // True while `leave` is called: `isChanged` follows only with the next render.
  const isSaved = isSaving && isUpdated;
  usePreventRemove(isChanged && !isSaved, ({ data }) => unsavedChangesModal.open(data.action));

  return { save, isSaving, serverErrors, unsavedChangesModal, leave };
};
