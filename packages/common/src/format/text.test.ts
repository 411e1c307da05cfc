import { isStringEmpty, parseText, toPascalCase } from './text';

it.each([
  [
    'Disponible dès **lundi**',
    [
      { text: 'Disponible dès ', bold: false },
      { text: 'lundi', bold: true },
    ],
  ],
  [
    '**Bold** end',
    [
      { text: 'Bold', bold: true },
      { text: ' end', bold: false },
    ],
  ],
  ['plain', [{ text: 'plain', bold: false }]],
  [
    'open **tail',
    [
      { text: 'open ', bold: false },
      { text: 'tail', bold: true },
    ],
  ],
  ['', []],
])('finds the bold parts of "%s"', (text, expected) => {
  expect(parseText(text)).toEqual(expected);
});

it.each([
  ['sports_coaching', 'SportsCoaching'],
  ['CleaningPrestations', 'CleaningPrestations'],
  ['À venir', 'AVenir'],
  ['Crédit d’impôt', 'CreditDimpot'],
  ['XMLFile2go', 'XmlFile2Go'],
  [' - ', ''],
])('converts "%s" to "%s"', (text, expected) => {
  expect(toPascalCase(text)).toBe(expected);
});

it('treats whitespace as an empty text', () => {
  expect([undefined, null, '', '  \n', ' a '].map(isStringEmpty)).toEqual([true, true, true, true, false]);
});
