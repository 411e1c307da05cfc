import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { FormErrors } from '../FormErrors';
import { scrollToEnd } from '../scrollToEnd';
import { Actions } from './Actions';
import { ModificationModal } from './ModificationModal';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';
import { useSaveProfile } from './useSaveProfile';

const t = translate('screens.customer_profile');

const styles = StyleSheet.create({ actions: { marginHorizontal: -15, marginBottom: 10 } });

export function ProfileEditor({ user }: { user: User }) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const form = useProfileForm(user);
  const { canSave } = form;
  const { save, isSaving, serverErrors, unsavedChangesModal, leave } = useSaveProfile(form);
  const [hasInvalidFields, setHasInvalidFields] = useState(false);
  useSeenError(serverErrors);
  const serverErrorLines = getAlertLines(serverErrors);
  const errors = hasInvalidFields ? [t('.error'), ...serverErrorLines] : serverErrorLines;

  const scrollDown = useCallback(() => scrollToEnd(scrollView), []);
  const { close } = unsavedChangesModal;
  const hasServerErrors = serverErrorLines.length > 0;
  useEffect(() => {
    if (hasServerErrors) close();
  }, [hasServerErrors, close]);

  useEffect(() => {
    if (canSave) setHasInvalidFields(false);
  }, [canSave]);

  const saveAndLeave = () => {
    if (canSave) return save();
    setHasInvalidFields(true);
    close();
    // The error may already be there since the last attempt.
    scrollView.current?.scrollTo({ y: 0 });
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
      <FormErrors errors={errors} />
      <ProfileFields form={form} onLowFieldFocus={scrollDown} />
      <View style={styles.actions}>
        <Actions user={user} />
      </View>
      <ModificationModal
        isOpen={unsavedChangesModal.isOpen}
        isLoading={isSaving}
        onClose={unsavedChangesModal.close}
        onCancelPress={leave}
        onSavePress={saveAndLeave}
      />
    </ScreenLayout>
  );
}
