import { translate } from '@tolvik/common/texts/translate';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Form } from '@/ui/inputs/Form';
import { Email, Password } from '@/ui/inputs/namedInputs';

const t = translate('screens.sign_in');

type Credentials = { email: string; password: string };

type SignInFormProps = {
  email?: string;
  isLoading: boolean;
  onSubmit: (credentials: Credentials) => void;
};

const styles = StyleSheet.create({ forgotten: { alignItems: 'flex-end', marginBottom: 20 } });

export function SignInForm({ email = '', isLoading, onSubmit }: SignInFormProps) {
  const navigation = useMainStackNavigation();
  const credentials = useRef<Credentials>({ email, password: '' });
  const [canSubmit, setCanSubmit] = useState(false);

  const submit = () => {
    if (canSubmit && !isLoading) onSubmit(credentials.current);
  };

  return (
    <>
      <Form<Credentials>
        initial={{ email, password: '' }}
        onChange={(values, { errors }) => {
          credentials.current = values;
          setCanSubmit(Boolean(values.email && values.password) && errors.length === 0);
        }}
      >
        <Email autoComplete="username" textContentType="username" onSubmitEditing={submit} />
        <Password onSubmitEditing={submit} />
      </Form>
      <View style={styles.forgotten}>
        <TextButton onPress={() => navigation.navigate('ForgottenPassword')}>
          {t('.forgotten_password')}
        </TextButton>
      </View>
      <Button size="lg" isDisabled={!canSubmit} isLoading={isLoading} onPress={submit}>
        {t('.connect')}
      </Button>
    </>
  );
}
