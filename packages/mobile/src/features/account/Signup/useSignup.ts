/*
 * Runs the sign-up form: it builds the initial values from the store, keeps the edited form and
 * sends it. `submit` turns the form into a new user, dispatches `createAccount` and acts on the
 * outcome: the next screen, a modal for a taken email address, or error lines. Each submission
 * gets its own `isAwaited` check, which is asked again after the response.
 */
import { validateAddress } from '@tolvik/common/validators/checks';
import { useState } from 'react';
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
    // All three are needed. If one is missing, the form starts empty and asks for a password.
    const login = authorized && provider && accessToken ? { provider, accessToken, userID } : undefined;
    const initialForm = getInitialSignupForm(login ? partialUser : {}, basketAddress);
    // Decided from the initial form and then kept. If it followed the edited form, the name and
    // email fields would vanish as soon as their values became valid.
    return { initialForm, login, asksIdentity: !login || hasInvalidIdentity(initialForm) };
  });

  const [form, setForm] = useState(initialForm);
  const askedFields = { asksIdentity, asksAddress: !validateAddress(basketAddress), asksPassword: !login };
  /** Used to ignore the response once the customer has left the form. */
  const [latestSignUp] = useState(createLatestRequest);
  const [isSubmitting, setIsSubmitting] = useState(false);

  useSkipWhenSignedIn({
    isPending: isSubmitting,
    // `submit` returns early for a forgotten request, so the pending state has to be reset here.
    cancel: () => {
      latestSignUp.forget();
      setIsSubmitting(false);
      setErrors([]);
    },
  });

  const submit = async () => {
    // Built before the wait, so the modal gets the email address that was sent, even if the form
    // has changed since.
    const newUser = toNewUser(form, basketAddress);
    setErrors([]);
    setIsSubmitting(true);
    const isAwaited = latestSignUp.begin();
    const outcome = await dispatch(createAccount({ newUser, login, isAwaited }));
    if (!isAwaited()) return;
    // Leaves `isSubmitting` true, so the form stays pending while the next screen opens.
    if (outcome.name === 'signedIn') return goToNextScreen(navigation, params?.nextScreen);
    setIsSubmitting(false);
    if (outcome.name === 'emailTaken') emailTakenModal.open(newUser.email);
    if (outcome.name === 'failed') setErrors(getAlertLines(outcome.errors));
  };

  return {
    form,
    setForm,
    askedFields,
    isComplete: canSubmit(form, basketAddress, askedFields.asksPassword),
    skippedFields: describeSkippedSignupFields(form, initialForm, askedFields),
    isSubmitting,
    errors,
    emailTakenModal,
    submit,
  };
};
