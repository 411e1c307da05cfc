import { isChildcareRecurring } from '@tolvik/common/catalogue/basketContent';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { TermsOfService } from '@/ui/legal/TermsOfService';
import { FormErrors } from '../FormErrors';
import { scrollToEnd } from '../scrollToEnd';
import { useTrackLogin } from '../useTrackLogin';
import { AlreadyRegistered } from './AlreadyRegistered';
import { EmailTakenModal } from './EmailTakenModal';
import { getHeaderTexts } from './getHeaderTexts';
import { SignupFields } from './SignupFields';
import { useSignup } from './useSignup';

const t = translate('screens.signup');

const styles = StyleSheet.create({ aboveButton: { marginBottom: 20 } });

export function Signup() {
  const { params } = useMainStackRoute<'Signup'>();
  const { basketContent, universe } = useAppSelector(({ basket }) => basket);
  const routes = useAppSelector(({ config }) => config.current.routes);
  const trackLogin = useTrackLogin('Signup');
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollDown = useCallback(() => scrollToEnd(scrollView), []);
  const { errors, emailTakenModal, submit, ...form } = useSignup();

  const header = getHeaderTexts({
    isAuthorized: !form.asksPassword,
    showIdentityFields: form.asksIdentity,
    isRecurringChildcare: isChildcareRecurring(basketContent),
    context: params?.context,
  });

  return (
    <>
      <ScreenLayout {...header} ref={scrollView}>
        <FormErrors errors={errors} />
        <SignupFields
          initialForm={form.initialForm}
          asksIdentity={form.asksIdentity}
          asksAddress={form.asksAddress}
          asksPassword={form.asksPassword}
          onChange={form.onChange}
          onPasswordFocus={scrollDown}
        />
        <TermsOfService context="signup" routes={routes} universe={universe} style={styles.aboveButton} />
        {form.skippedFields ? (
          <Alert type="info" content={form.skippedFields} style={styles.aboveButton} />
        ) : null}
        <Button
          size="lg"
          isDisabled={!form.isComplete}
          isLoading={form.isSubmitting}
          onPress={() => {
            trackLogin('CreateAccountButtonClick');
            submit();
          }}
        >
          {t('.submit')}
        </Button>
        <AlreadyRegistered trackLogin={trackLogin} />
      </ScreenLayout>
      <EmailTakenModal
        email={emailTakenModal.value ?? ''}
        isOpen={emailTakenModal.isOpen}
        closeModal={emailTakenModal.close}
      />
    </>
  );
}
