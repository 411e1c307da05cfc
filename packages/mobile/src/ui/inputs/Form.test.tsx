import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { Email } from './Email';
import { Form } from './Form';
import { Password } from './Password';

setI18nConfig({ translations: mobile, locale: 'fr' });

const field = (label: string) => screen.getByLabelText(label);

describe('Form', () => {
  it('shows the error of a field once it has lost the focus, and tells the screen at each step', async () => {
    const onChange = jest.fn();
    await render(
      <Form initial={{ email: 'ada@tolvik.example' }} onChange={onChange}>
        <View>
          <Email />
        </View>
        <Password />
      </Form>,
    );
    expect(onChange).toHaveBeenLastCalledWith({ email: 'ada@tolvik.example' }, { errors: [] });

    await fireEvent(field('Email'), 'focus');
    await fireEvent.changeText(field('Email'), 'ada@');
    const errors = [{ name: 'email', error: "L'email est invalide" }];
    expect(onChange).toHaveBeenLastCalledWith({ email: 'ada@' }, { errors });
    expect(screen.queryByText("L'email est invalide")).toBeNull();

    await fireEvent(field('Email'), 'blur');
    expect(screen.getByText("L'email est invalide")).toBeVisible();
  });
});
