import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { View } from 'react-native';
import { Form } from './Form';
import * as inputColors from './getInputColors';
import { Input } from './Input';
import { Email, FirstName, LastName, Password } from './namedInputs';

setI18nConfig({ translations: mobile, locale: 'fr' });

const INVALID_EMAIL = "L'email est invalide";

const field = (label: string) => screen.getByLabelText(label);

it('shows the error of a field after it loses the focus, and calls onChange at each step', async () => {
  const onChange = jest.fn();
  await render(
    <Form initial={{ email: 'ada@tolvik.example' }} onChange={onChange}>
      <View>
        <Email />
      </View>
      <Password />
    </Form>,
  );
  expect(onChange.mock.calls).toEqual([[{ email: 'ada@tolvik.example' }, { errors: [] }]]);

  await fireEvent(field('Email'), 'focus');
  await fireEvent.changeText(field('Email'), 'ada@');
  const errors = [{ name: 'email', error: INVALID_EMAIL }];
  expect(onChange).toHaveBeenLastCalledWith({ email: 'ada@' }, { errors });
  expect(screen.queryByText(INVALID_EMAIL)).toBeNull();

  await fireEvent(field('Email'), 'blur');
  expect(screen.getByText(INVALID_EMAIL)).toBeVisible();

  await fireEvent(field('Mot de passe'), 'blur');
  expect(onChange).toHaveBeenLastCalledWith(
    { email: 'ada@' },
    { errors: [...errors, { name: 'password', error: 'Le mot de passe est trop court' }] },
  );
});

const renderSignIn = async () => {
  const onChange = jest.fn();
  await render(
    <Form onChange={onChange}>
      <Email />
      <Password />
    </Form>,
  );
  return onChange;
};

it('removes the space that phones add to an email address from the value, but not from the shown text', async () => {
  const onChange = await renderSignIn();
  const type = async (label: string, text: string) => {
    await fireEvent.changeText(field(label), text);
    await fireEvent(field(label), 'blur');
  };
  await type('Email', '\u202aada@tolvik.example\u202c ');
  await type('Mot de passe', ' lovelace ');
  const values = { email: 'ada@tolvik.example', password: ' lovelace ' };
  expect(onChange).toHaveBeenLastCalledWith(values, { errors: [] });
  expect(field('Email')).toHaveProp('value', '\u202aada@tolvik.example\u202c ');

  await type('Email', 'ada @tolvik.example ');
  expect(screen.getByText(INVALID_EMAIL)).toBeVisible();
});

it('keeps both values when autofill fills two fields at once', async () => {
  const onChange = await renderSignIn();
  const { onChangeText: changeEmail } = field('Email').props;
  const { onChangeText: changePassword } = field('Mot de passe').props;
  await act(() => {
    changeEmail('ada@tolvik.example');
    changePassword('lovelace');
  });
  const values = { email: 'ada@tolvik.example', password: 'lovelace' };
  expect(onChange).toHaveBeenLastCalledWith(values, { errors: [] });
});

it('removes an error of the server when its field changes, and does not control excluded inputs', async () => {
  const onChangeText = jest.fn();
  await render(
    <Form errors={[{ name: 'code', error: 'Code inconnu' }]}>
      <Input name="code" placeholder="Code" />
      <Input name="other" placeholder="Other" excluded value="mine" onChangeText={onChangeText} />
    </Form>,
  );
  expect(screen.getByText('Code inconnu')).toBeVisible();
  await fireEvent.changeText(field('Code'), 'A');
  expect(screen.queryByText('Code inconnu')).toBeNull();

  await fireEvent.changeText(field('Other'), 'yours');
  expect(onChangeText).toHaveBeenCalledWith('yours');
});

it('labels an input with its accessibility label, or else with its placeholder', async () => {
  await render(
    <>
      <Input placeholder="0" accessibilityLabel="Tip in euros" />
      <Input placeholder="Code" />
    </>,
  );
  expect(field('Tip in euros')).toBeVisible();
  expect(field('Code')).toBeVisible();
});

function SignUp() {
  const [values, setValues] = useState<object>({});
  return (
    <View testID={Object.keys(values).join()}>
      <Form onChange={setValues}>
        <FirstName />
        <LastName />
        <Email />
        <Password />
        <Input name="street" placeholder="Street" />
        <Input name="floor" placeholder="Floor" />
        <View>
          <Input name="code" placeholder="Code" />
          <Input name="city" placeholder="City" />
        </View>
      </Form>
    </View>
  );
}

it('renders only the changed field again', async () => {
  const getColors = jest.spyOn(inputColors, 'getInputColors');
  await render(<SignUp />);
  expect(getColors).toHaveBeenCalledTimes(8);

  getColors.mockClear();
  await fireEvent.changeText(field('City'), 'Paris');
  expect(getColors).toHaveBeenCalledTimes(1);
});
