/*
 * Checks that truncateHtml counts what a reader sees. For example, "Très " and the "b" of the link
 * make six characters, so the cut comes before the "i".
 */
import { truncateHtml } from './truncateHtml';

it.each([
  ['does not count tags', '<p title="a > b">Très <b>bien</b></p>', 10, undefined],
  [
    'does not cut inside a tag',
    'Très <a href="https://tolvik.test">bien</a>',
    6,
    'Très <a href="https://tolvik.test">b',
  ],
  ['counts an entity as one character', 'Caf&eacute; &amp; th&#233;', 6, 'Caf&eacute; &amp;'],
  ['keeps a surrogate pair whole', 'Top 👍👍', 5, 'Top 👍'],
  ['treats a single angle bracket as text', 'I <3 it', 4, 'I <3'],
])('%s', (_, html, length, expected) => {
  expect(truncateHtml(html, length)).toBe(expected);
});
