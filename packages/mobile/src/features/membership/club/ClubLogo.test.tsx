import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { ClubLogo } from './ClubLogo';

it('has a label for screen readers', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  await render(<ClubLogo kind="join" />);
  expect(screen.getByRole('img', { name: 'Join the Tolvik Club' })).toBeVisible();
});
