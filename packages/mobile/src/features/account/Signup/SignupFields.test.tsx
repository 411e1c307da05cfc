import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { withProviders } from '@/testing/withProviders';
import { SignupFields } from './SignupFields';
import { getInitialSignupForm } from './signupForm';

const mockRendered: string[] = [];
jest.mock('@/ui/inputs/AnimatedPlaceholder', () => ({
  AnimatedPlaceholder: ({ placeholder }: { placeholder: string }) => {
    mockRendered.push(placeholder);
    return null;
  },
}));

beforeAll(() => setI18nConfig({ translations: mobile, locale: 'fr' }));

it('re-renders only the field that the customer types in', async () => {
  const onChange = jest.fn();
  await render(
    <SignupFields
      initialForm={getInitialSignupForm({}, {})}
      asksIdentity
      asksAddress
      asksPassword
      onChange={onChange}
      onPasswordFocus={jest.fn()}
    />,
    withProviders(),
  );
  for (const [label, text] of [
    ['Prénom', 'Nora'],
    ['Téléphone', '0612345678'],
    ['Mot de passe', 'long-enough'],
  ] as const) {
    mockRendered.length = 0;
    await fireEvent.changeText(screen.getByLabelText(label), text);
    expect([...new Set(mockRendered)]).toEqual([label]);
  }
  expect(onChange).toHaveBeenLastCalledWith(
    expect.objectContaining({ first_name: 'Nora', phone: '+33 6 12 34 56 78', password: 'long-enough' }),
  );
});
