import { isChildcareRecurring } from '@tolvik/common/catalogue/basketContent';
import { translate } from '@tolvik/common/texts/translate';
import { useRef } from 'react';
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
  const signup = useSignup();
  const { askedFields, emailTakenModal } = signup;

  const header = getHeaderTexts({
    isAuthorized: !askedFields.asksPassword,
    showIdentityFields: askedFields.asksIdentity,
    isRecurringChildcare: isChildcareRecurring(basketContent),
    context: params?.context,
  });

  return (
    <>
      <ScreenLayout {...header} ref={scrollView}>
        <FormErrors errors={signup.errors} />
        <SignupFields
          form={signup.form}
          setForm={signup.setForm}
          askedFields={askedFields}
          onPasswordFocus={() => scrollToEnd(scrollView)}
        />
        <TermsOfService context="signup" routes={routes} universe={universe} style={styles.aboveButton} />
        {signup.skippedFields ? (
          <Alert type="info" content={signup.skippedFields} style={styles.aboveButton} />
        ) : null}
        <Button
          size="lg"
          isDisabled={!signup.isComplete}
          isLoading={signup.isSubmitting}
          onPress={() => {
            trackLogin('CreateAccountButtonClick');
            signup.submit();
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
