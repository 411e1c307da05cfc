import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Backdrop } from './Backdrop';
import { NativeModal } from './NativeModal';

// Other tests skip the delay between two dialogs.
jest.unmock('./runAfterClosing');

const CLOSING_MS = 500;

const dialog = (title: string, inner?: ReactNode, isOpen = true) => (
  <NativeModal key={title} isOpen={isOpen} hasBackdrop>
    <Text>{title}</Text>
    {inner}
  </NativeModal>
);
const app = (...dialogs: ReactNode[]) => (
  <>
    {dialogs}
    <Backdrop />
  </>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const getTitles = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

describe('on iOS, a dialog', () => {
  it('opens only after the previous one has closed', async () => {
    await render(app(dialog('first')));
    expect(getTitles()).toEqual(['first']);
    await screen.rerender(app(dialog('second')));
    await wait(CLOSING_MS - 1);
    expect(getTitles()).toEqual([]);
    await wait(1);
    expect(getTitles()).toEqual(['second']);
  });

  it('closes only after the one inside it', async () => {
    await render(app(dialog('form', dialog('list'))));
    expect(getTitles()).toEqual(['form', 'list']);
    await screen.rerender(app(dialog('form', undefined, false)));
    const steps = [getTitles()];
    await wait(CLOSING_MS);
    steps.push(getTitles());
    expect(steps).toEqual([['form'], []]);
  });

  it('can be shown again if a sheet of the system prevented it from opening', async () => {
    await render(app(dialog('update')));
    await fireEvent.press(screen.getByRole('button'));
    expect(getTitles()).toEqual([]);
    await wait(CLOSING_MS);
    expect(getTitles()).toEqual(['update']);
  });
});
