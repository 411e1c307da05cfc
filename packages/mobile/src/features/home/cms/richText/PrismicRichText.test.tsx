/*
 * Checks `PrismicRichText` by the texts it shows and by the calls that presses leave in
 * `standIns`, which is reset before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { readTexts } from '@/testing/readTexts';
import { PrismicRichText } from './PrismicRichText';
import type { RichTextValue } from './RichText';

beforeEach(resetStandIns);

const block = (type: string, text: string, spans: object[] = []) => ({ type, text, spans });
const renderBlocks = (blocks: object[]) => render(<PrismicRichText richText={blocks as RichTextValue} />);

// The `end` of a span is exclusive, so 5 to 11 covers "before". The paragraph "Then:" splits the
// items into two lists, which restarts the numbering, and it has no `spans`, which `RichText` must
// fill in.
it('numbers each list from one, and keeps the text around bold words and without spans', async () => {
  await renderBlocks([
    block('paragraph', 'Dust before you hoover.', [{ start: 5, end: 11, type: 'strong' }]),
    block('o-list-item', 'Shelves'),
    block('o-list-item', 'Floor'),
    { type: 'paragraph', text: 'Then:' },
    block('o-list-item', 'Rest'),
  ]);
  expect(readTexts()).toEqual(['Dust before you hoover.', '1. Shelves', '2. Floor', 'Then:', '1. Rest']);
});

// The link from 9 to 14 lies inside the bold span from 0 to 14, so "guide" is a nested link.
it('opens a link inside bold text, but no link with a missing or unsafe URL', async () => {
  const link = (start: number, end: number, url?: string) => ({
    start,
    end,
    type: 'hyperlink',
    data: { url },
  });
  await renderBlocks([
    block('paragraph', 'Read our guide, ask Léa or win', [
      { start: 0, end: 14, type: 'strong' },
      link(9, 14, 'https://tolvik.example/guide'),
      link(20, 23),
      link(27, 30, 'javascript:steal()'),
    ]),
  ]);
  expect(readTexts()).toEqual(['Read our guide, ask Léa or win']);
  for (const words of ['Léa', 'win', 'guide']) await fireEvent.press(screen.getByText(words));
  // Three words are pressed, but only one call may be recorded.
  expect(standIns.calls.map(({ args }) => args)).toEqual([['https://tolvik.example/guide']]);
});
