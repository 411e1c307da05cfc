import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { scrollToEnd } from '../Signup/scrollToEnd';
import { Actions } from './Actions';
import { ModificationModal } from './ModificationModal';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';
import { useSaveProfile } from './useSaveProfile';

const t = translate('screens.customer_profile');

export function ProfileEditor({ user }: { user: User }) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const form = useProfileForm(user);
  const { canSave } = form;
  const { save, isSaving, serverErrors, question, leave } = useSaveProfile(form);
  const [isRefused, setIsRefused] = useState(false);
  const failures = [...(isRefused ? [t('.error')] : []), ...getAlertLines(serverErrors)];

  const showEnd = useCallback(() => scrollToEnd(scrollView), []);
  const showFailures = () => {
    question.close();
    scrollView.current?.scrollTo({ y: 0, animated: true });
  };
  const receiveErrors = useEffectEvent(() => {
    if (getAlertLines(serverErrors).length > 0) showFailures();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal brings errors of its own.
  useEffect(receiveErrors, [serverErrors]);

  useEffect(() => {
    if (canSave) setIsRefused(false);
  }, [canSave]);

  const saveAndLeave = () => {
    if (canSave) return save();
    setIsRefused(true);
    showFailures();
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
      {failures.length > 0 ? <Alert type="error" content={failures} /> : null}
      <ProfileFields form={form} onLowFieldFocus={showEnd} />
      <View style={styles.actions}>
        <Actions user={user} />
      </View>
      <ModificationModal
        isOpen={question.isOpen}
        isLoading={isSaving}
        onClose={question.close}
        onCancelPress={leave}
        onSavePress={saveAndLeave}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ actions: { marginHorizontal: -15, marginBottom: 10 } });
