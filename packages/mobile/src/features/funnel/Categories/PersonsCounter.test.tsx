/*
 * Checks which texts a screen reader gets while the count changes. `Row` plays the parent: it
 * keeps the count in state, starts at 1 and feeds each change back to the counter.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { listen } from '@/testing/listen';
import { PersonsCounter } from './PersonsCounter';

// The assertions compare English texts, so the translations have to be set before the first
// render.
setI18nConfig({ translations: mobile, locale: 'en' });

function Row() {
  const [count, setCount] = useState(1);
  return (
    <PersonsCounter
      reference="woman"
      title="Woman"
      count={count}
      onAdd={() => setCount(count + 1)}
      onRemove={() => setCount(count - 1)}
    />
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('tells screen readers the number of persons when the customer changes it', async () => {
  await render(<Row />);
  // The buttons come in render order, minus before plus.
  const [remove, add] = screen.getAllByRole('button');
  if (!remove || !add) throw new Error('The buttons are missing');
  expect(await listen()).toEqual([]);
  await fireEvent.press(add);
  await fireEvent.press(add);
  // Two presses take the count from 1 to 3, and only the final number is expected.
  expect(await listen()).toEqual(['3 people']);
  for (const _ of ['first', 'second']) await fireEvent.press(remove);
  expect(await listen()).toEqual(['1 person']);
});
