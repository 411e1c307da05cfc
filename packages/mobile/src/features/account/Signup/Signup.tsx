import { isChildcareRecurring } from '@tolvik/common/catalogue/basketContent';
import { translate } from '@tolvik/common/texts/translate';
import { validateAddress } from '@tolvik/common/validators/checks';
import { useCallback, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { useMainStackRoute } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { TermsOfService } from '@/ui/legal/TermsOfService';
import { scrollToEnd } from '../scrollToEnd';
import { useTrackLogin } from '../useTrackLogin';
import { AlreadyRegistered } from './AlreadyRegistered';
import { EmailTakenModal } from './EmailTakenModal';
import { getHeaderTexts } from './getHeaderTexts';
import { SignupContainer } from './SignupContainer';
import { SignupFields } from './SignupFields';
import { useSignup } from './useSignup';

const t = translate('screens.signup');

const styles = StyleSheet.create({ terms: { marginBottom: 20 } });

export function Signup() {
  const { params } = useMainStackRoute<'Signup'>();
  const { address, basketContent, universe } = useAppSelector(({ basket }) => basket);
  const routes = useAppSelector(({ config }) => config.current.routes);
  const isLoading = useAppSelector(({ users, newUser }) => users.isLoading || newUser.emailTaken.isLoading);
  const trackLogin = useTrackLogin('Signup');
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollDown = useCallback(() => scrollToEnd(scrollView), []);
  const { initialForm, asksIdentity, asksPassword, isComplete, errors, emailTakenModal, onChange, submit } =
    useSignup();

  const header = getHeaderTexts({
    isAuthorized: !asksPassword,
    showIdentityFields: asksIdentity,
    isRecurringChildcare: isChildcareRecurring(basketContent),
    context: params?.context,
  });

  return (
    <>
      <SignupContainer {...header} errors={errors} scrollView={scrollView}>
        <SignupFields
          initialForm={initialForm}
          asksIdentity={asksIdentity}
          asksAddress={!validateAddress(address)}
          asksPassword={asksPassword}
          onChange={onChange}
          onPasswordFocus={scrollDown}
        />
        <TermsOfService context="signup" routes={routes} universe={universe} style={styles.terms} />
        <Button
          size="lg"
          isDisabled={!isComplete}
          isLoading={isLoading}
          onPress={() => {
            trackLogin('CreateAccountButtonClick');
            submit();
          }}
        >
          {t('.submit')}
        </Button>
        <AlreadyRegistered trackLogin={trackLogin} />
      </SignupContainer>
      <EmailTakenModal
        email={emailTakenModal.value ?? ''}
        isOpen={emailTakenModal.isOpen}
        closeModal={emailTakenModal.close}
      />
    </>
  );
}
