import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { NOOP } from '@/core/config/noop';
import { withProviders } from '@/testing/withProviders';
import { Newsfeed } from './Newsfeed';

it('leaves out an article that can’t be rendered, and shows the others', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  jest.spyOn(console, 'error').mockImplementation();
  const toArticle = (id: string, preview: unknown) => ({
    id,
    data: { universe: 'massage', preview: [preview] },
  });
  const articles = [toArticle('broken', null), toArticle('valid', { button_label: 'Read' })];
  window.standInSettings = { cms: { 'en-FR': articles } };
  await render(
    <NavigationContainer>
      <Newsfeed redirectToLocationSelection={NOOP} />
    </NavigationContainer>,
    withProviders(),
  );
  expect(await screen.findByRole('button', { name: 'Read' })).toBeVisible();
  window.standInSettings = undefined;
});
