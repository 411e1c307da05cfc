import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { NOOP } from '@/core/config/noop';
import type { NewsfeedDocument } from '@/features/home/cms/newsfeedQueries';
import { withProviders } from '@/testing/withProviders';
import { Newsfeed } from './Newsfeed';

it('leaves out an article that can’t be rendered, and shows the others', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  jest.spyOn(console, 'error').mockImplementation();
  const toArticle = (id: string, preview: unknown) =>
    ({ id, data: { universe: 'massage', preview: [preview] } }) as NewsfeedDocument;
  await render(
    <NavigationContainer>
      <Newsfeed
        previews={[toArticle('broken', null), toArticle('valid', { button_label: 'Read' })]}
        redirectToLocationSelection={NOOP}
      />
    </NavigationContainer>,
    withProviders(),
  );
  expect(screen.getByRole('button', { name: 'Read' })).toBeVisible();
});
