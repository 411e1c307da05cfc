import { truncateHtml } from './truncateHtml';

it.each([
  ['counts no tag', '<p title="a > b">Très <b>bien</b></p>', 10, undefined],
  [
    'never ends inside a tag',
    'Très <a href="https://tolvik.test">bien</a>',
    6,
    'Très <a href="https://tolvik.test">b',
  ],
  ['takes a written-out character for one', 'Caf&eacute; &amp; th&#233;', 6, 'Caf&eacute; &amp;'],
  ['keeps a surrogate pair whole', 'Top 👍👍', 5, 'Top 👍'],
  ['reads a lone angle bracket as text', 'I <3 it', 4, 'I <3'],
])('%s', (_, html, length, expected) => {
  expect(truncateHtml(html, length)).toBe(expected);
});
