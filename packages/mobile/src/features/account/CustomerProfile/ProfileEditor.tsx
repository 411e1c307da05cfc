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
  const [invalidAttempts, setInvalidAttempts] = useState(0);
  useSeenError(serverErrors);
  const serverErrorLines = getAlertLines(serverErrors);
  const errors = invalidAttempts > 0 ? [t('.error'), ...serverErrorLines] : serverErrorLines;

  const scrollDown = useCallback(() => scrollToEnd(scrollView), []);
  const { close } = unsavedChangesModal;
  const hasServerErrors = serverErrorLines.length > 0;
  useEffect(() => {
    if (hasServerErrors) close();
  }, [hasServerErrors, close]);

  useEffect(() => {
    if (canSave) setInvalidAttempts(0);
  }, [canSave]);

  const saveAndLeave = () => {
    if (canSave) return save();
    setInvalidAttempts(invalidAttempts + 1);
    close();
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
      {/* The key shows the error of each attempt as a new one, although the text is the same. */}
      <FormErrors key={invalidAttempts} errors={errors} />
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
