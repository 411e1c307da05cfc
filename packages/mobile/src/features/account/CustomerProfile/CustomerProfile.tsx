import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { Button } from '@/ui/buttons/Button';
import { NavigationRow } from '@/ui/layout/NavigationRow';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { FormErrors } from '../FormErrors';
import { scrollToEnd } from '../scrollToEnd';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';
import { useSaveProfile } from './useSaveProfile';

const t = translate('screens.customer_profile');

const styles = StyleSheet.create({ actions: { marginHorizontal: -15, marginBottom: 10 } });

type ModificationModalProps = {
  isOpen: boolean;
  onClose: () => void;
  onCancelPress: () => void;
  onSavePress: () => void;
  isLoading: boolean;
};

/** Asks whether to save the changes before the screen closes. */
const ModificationModal = ({
  isOpen,
  onClose,
  onCancelPress,
  onSavePress,
  isLoading,
}: ModificationModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.modal.title')}
    primaryButton={{ children: t('base.save'), isLoading, onPress: onSavePress }}
    secondaryButton={{ children: t('base.cancel'), onPress: onCancelPress }}
  >
    <ModalContent>
      <Text centered>{t('.modal.content')}</Text>
    </ModalContent>
  </Modal>
);

/** Unmounts the form when the account is deleted, so that it does not ask about unsaved changes. */
export function CustomerProfile() {
  const user = useAppSelector(getCurrentUser);
  return user ? <ProfileEditor user={user} /> : null;
}

function ProfileEditor({ user }: { user: User }) {
  const navigation = useMainStackNavigation();
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollDown = useCallback(() => scrollToEnd(scrollView), []);
  const form = useProfileForm(user);
  const { canSave } = form;
  const { save, isSaving, serverErrors, unsavedChangesModal, leave } = useSaveProfile(form);
  const [hasInvalidFields, setHasInvalidFields] = useState(false);
  const [refusedSaves, setRefusedSaves] = useState(0);
  useSeenError(serverErrors);

  useEffect(() => {
    if (canSave) setHasInvalidFields(false);
  }, [canSave]);

  const saveAndLeave = () => {
    if (canSave) return save();
    setHasInvalidFields(true);
    setRefusedSaves(refusedSaves + 1);
    unsavedChangesModal.close();
  };

  return (
    <ScreenLayout
      ref={scrollView}
      title={t('.title')}
      footer={
        canSave ? (
          <Button size="lg" isLoading={isSaving} onPress={save}>
            {t('base.save')}
          </Button>
        ) : undefined
      }
    >
      <FormErrors
        // With a new key, the screen scrolls to the same error again.
        key={refusedSaves}
        errors={[...(hasInvalidFields ? [t('.error')] : []), ...getAlertLines(serverErrors)]}
      />
      <ProfileFields form={form} isAddressLocked={user.has_pending_orders} onLowFieldFocus={scrollDown} />
      {/* Pros also work with their account, so they can't delete it here. */}
      {user.pro_account ? null : (
        <View style={styles.actions}>
          <NavigationRow iconName="delete" onPress={() => navigation.navigate('AccountDeleteConfirmation')}>
            {t('.menu.delete_account')}
          </NavigationRow>
        </View>
      )}
      <ModificationModal
        isOpen={unsavedChangesModal.isOpen}
        onClose={unsavedChangesModal.close}
        onCancelPress={leave}
        onSavePress={saveAndLeave}
        isLoading={isSaving}
      />
    </ScreenLayout>
  );
}
