import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text as NativeText, PixelRatio } from 'react-native';
import { StandardText } from './StandardText';
import { Text } from './Text';

it.each<[ReactNode, string, string[]]>([
  ['**Pro available** at this time', 'Pro available at this time', ['Pro available']],
  ['From **9:00', 'From 9:00', ['9:00']],
  [['Call **', 'Ana', ' now** or later'], 'Call Ana now or later', ['Ana', ' now']],
  [['At **', <NativeText key="time">9:00</NativeText>, ' sharp**'], 'At 9:00 sharp', [' sharp']],
  [5, '5', []],
  ['****', '', []],
])('shows %j with its bold parts', async (children, whole, boldParts) => {
  await render(<StandardText testID="text">{children}</StandardText>);
  expect(screen.getByTestId('text')).toHaveTextContent(whole);
  for (const part of boldParts)
    expect(screen.getByText(part, { normalizer: String })).toHaveStyle({ fontWeight: '700' });
});

it('keeps French punctuation on the line of the word before it', async () => {
  await render(<StandardText>Où ? Ici : au 3 ; **vite !**</StandardText>);
  const keepsSpaces = { normalizer: String };
  expect(screen.getByText(/^Où\u00a0\? Ici\u00a0: au 3\u00a0; /, keepsSpaces)).toBeVisible();
  expect(screen.getByText('vite\u00a0!', keepsSpaces)).toBeVisible();
  expect(screen.getByText('Où ? Ici : au 3 ; vite !')).toBeVisible();
});

it('prefers the font size and weight of a text variant to those of the caller', async () => {
  await render(
    <>
      <Text.SM fontSize={20} fontWeight="medium">
        small
      </Text.SM>
      <Text.SMBold fontWeight="medium">bold</Text.SMBold>
    </>,
  );
  expect(screen.getByText('small')).toHaveStyle({ fontSize: 13, fontWeight: '500' });
  expect(screen.getByText('bold')).toHaveStyle({ fontSize: 13, fontWeight: '700' });
});

it.each([
  [1, 2],
  [1.3, 3],
])('with texts of size %d, limits a text with bold parts to %i lines', async (textSize, lines) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(textSize);
  await render(
    <StandardText testID="text" numberOfLines={2}>
      {'A **long** text'}
    </StandardText>,
  );
  expect(screen.getByTestId('text')).toHaveProp('numberOfLines', lines);
});
