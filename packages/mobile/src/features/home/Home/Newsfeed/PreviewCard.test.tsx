import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { RichTextValue } from '@/features/home/cms/richText/RichText';
import { readTexts } from '@/testing/readTexts';
import { PreviewCard } from './PreviewCard';

const block = (type: string, text: string) => ({ type, text, spans: [] });

it('renders each paragraph and each list item on its own line', async () => {
  const paragraph = [
    block('paragraph', 'Our advice:'),
    block('list-item', 'shelves'),
    block('list-item', 'floors'),
    block('paragraph', 'A two-minute read'),
  ] as RichTextValue;
  await render(
    <PreviewCard
      id="spring"
      preview={{ paragraph }}
      universe="cleaning"
      redirectToLocationSelection={jest.fn()}
    />,
    { wrapper: NavigationContainer },
  );
  expect(readTexts()).toEqual(['Our advice:', '•', 'shelves', '•', 'floors', 'A two-minute read']);
});
