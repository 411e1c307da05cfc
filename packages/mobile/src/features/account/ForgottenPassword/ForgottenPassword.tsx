import { translate } from '@tolvik/common/texts/translate';
import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { Button } from '@/ui/buttons/Button';
import { Form } from '@/ui/inputs/Form';
import { Email } from '@/ui/inputs/namedInputs';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { cs } from '@/ui/tokens/styles';
import { Notification } from './Notification';

const t = translate('screens.forgotten_password');
const EMPTY = { email: '' };

export function ForgottenPassword() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { isLoading, passwordReset, message, errors } = useAppSelector(({ users }) => users);
  const form = useRef(EMPTY);
  const [canSubmit, setCanSubmit] = useState(false);
  /** Until then, `isLoading` and `errors` belong to a sign-in. */
  const [hasSent, setHasSent] = useState(false);

  // A layout effect clears the message of an earlier request before the first paint.
  useLayoutEffect(() => {
    dispatch(actions.users.initForgottenPassword());
  }, [dispatch]);

  useSeenError(errors);

  const isSending = hasSent && isLoading;
  const send = () => {
    if (!canSubmit || isSending || passwordReset) return;
    setHasSent(true);
    followThunk('password_reset', dispatch(actions.users.forgottenPassword(form.current)));
  };

  return (
    <View style={cs.container}>
      <ScreenLayout title={t('.title')} text={passwordReset ? message : t('.content')}>
        <Form<typeof EMPTY>
          initial={EMPTY}
          onChange={(values, { errors }) => {
            form.current = values;
            setCanSubmit(Boolean(values.email) && errors.length === 0);
          }}
        >
          <Email autoComplete="username" textContentType="username" onSubmitEditing={send} />
        </Form>
        <Button
          size="lg"
          isDisabled={!canSubmit}
          isLoading={isSending}
          onPress={passwordReset ? () => navigation.dispatch(resetNavigationToHome()) : send}
        >
          {t(passwordReset ? '.back_button' : '.validate_button')}
        </Button>
      </ScreenLayout>
      <Notification message={hasSent ? errors : undefined} />
    </View>
  );
}
