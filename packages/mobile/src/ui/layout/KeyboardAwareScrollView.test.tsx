import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { type ScrollViewInstance, TextInput, type TextInputInstance } from 'react-native';
import { openKeyboard } from '@/testing/openKeyboard';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

const placeAt = (top: number, bottom: number) => ({ getBoundingClientRect: () => ({ top, bottom }) });

/** Above the keyboard, 200 points of the screen are left. The customer has scrolled down by 50 points. */
const SCREEN = { ...placeAt(100, 300), clientHeight: 200, scrollTop: 50 };

/** A screen with a dialog. Tests have no layout, so the elements get their places here. */
const focusField = async (container: 'screen' | 'dialog', top: number, bottom: number) => {
  const screen = createRef<ScrollViewInstance>();
  const dialog = createRef<ScrollViewInstance>();
  const field = createRef<TextInputInstance>();
  await render(
    <KeyboardAwareScrollView ref={screen}>
      <KeyboardAwareScrollView ref={dialog} />
      <TextInput ref={field} />
    </KeyboardAwareScrollView>,
  );
  const scroll = { screen: jest.fn(), dialog: jest.fn() };
  Object.assign(screen.current ?? {}, SCREEN, { scrollTo: scroll.screen });
  Object.assign(dialog.current ?? {}, SCREEN, { scrollTo: scroll.dialog, parentElement: screen.current });
  const parentElement = { screen, dialog }[container].current;
  Object.assign(field.current ?? {}, placeAt(top, bottom), { parentElement });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field.current ?? undefined);
  return scroll;
};

afterEach(() => jest.restoreAllMocks());

it.each([
  { place: 'behind the keyboard', top: 400, bottom: 440, scrolled: [{ y: 205, animated: true }] },
  { place: 'too high to fit', top: 280, bottom: 600, scrolled: [{ y: 215, animated: true }] },
  { place: 'above the keyboard', top: 200, bottom: 240, scrolled: [] },
])('shows the focused field that is $place', async ({ top, bottom, scrolled }) => {
  const scroll = await focusField('screen', top, bottom);
  await openKeyboard();
  expect(scroll.screen.mock.calls.flat()).toEqual(scrolled);
});

it('does not scroll the screen behind a dialog', async () => {
  const scroll = await focusField('dialog', 400, 440);
  await openKeyboard();
  expect(scroll.dialog).toHaveBeenCalled();
  expect(scroll.screen).not.toHaveBeenCalled();
});
