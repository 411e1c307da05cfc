import { validateAddress } from '@tolvik/common/validators/checks';
import { useCallback, useRef, useState } from 'react';
import { createLatestRequest } from '@/core/http/latestRequest';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useSkipWhenSignedIn } from '../useSkipWhenSignedIn';
import { createAccount } from './createAccount';
import {
  canSubmit,
  describeSkippedSignupFields,
  getInitialSignupForm,
  hasInvalidIdentity,
  type SignupForm,
  toNewUser,
} from './signupForm';

/** The state of the sign-up form, and its submission. */
export const useSignup = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'Signup'>();
  const thirdPartyAuth = useAppSelector(({ users }) => users.thirdPartyAuth);
  const basketAddress = useAppSelector(({ basket }) => basket.address);
  const emailTakenModal = useModalObject<string>();
  const [errors, setErrors] = useState<string[]>([]);

  // Read only once: a later social login on another screen must not change this form.
  const [{ initialForm, login, asksIdentity }] = useState(() => {
    const { authorized, provider, accessToken, userID, partialUser } = thirdPartyAuth;
    const login = authorized && provider && accessToken ? { provider, accessToken, userID } : undefined;
    const initialForm = getInitialSignupForm(login ? partialUser : {}, basketAddress);
    return { initialForm, login, asksIdentity: !login || hasInvalidIdentity(initialForm) };
  });

  const form = useRef(initialForm);
  /** Used to ignore the response once the customer has left the form. */
  const [latestSignUp] = useState(createLatestRequest);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const [skippedFields, setSkippedFields] = useState('');
  const asksAddress = !validateAddress(basketAddress);
  const asksPassword = !login;
  const onChange = useCallback(
    (changed: SignupForm) => {
      form.current = changed;
      setIsComplete(canSubmit(changed, basketAddress, asksPassword));
      const askedFields = { asksIdentity, asksAddress, asksPassword };
      setSkippedFields(describeSkippedSignupFields(changed, initialForm, askedFields));
    },
    [basketAddress, initialForm, asksIdentity, asksAddress, asksPassword],
  );

  useSkipWhenSignedIn({
    isPending: isSubmitting,
    cancel: () => {
      latestSignUp.forget();
      setIsSubmitting(false);
      setErrors([]);
    },
  });

  const submit = async () => {
    const newUser = toNewUser(form.current, basketAddress);
    setErrors([]);
    setIsSubmitting(true);
    const isAwaited = latestSignUp.begin();
    const outcome = await dispatch(createAccount({ newUser, login, isAwaited }));
    if (!isAwaited()) return;
    if (outcome.name === 'signedIn') return goToNextScreen(navigation, params?.nextScreen);
    setIsSubmitting(false);
    if (outcome.name === 'emailTaken') emailTakenModal.open(newUser.email);
    if (outcome.name === 'failed') setErrors(getAlertLines(outcome.errors));
  };

  return {
    initialForm,
    asksIdentity,
    asksAddress,
    asksPassword,
    isComplete,
    isSubmitting,
    skippedFields,
    errors,
    emailTakenModal,
    onChange,
    submit,
  };
};
