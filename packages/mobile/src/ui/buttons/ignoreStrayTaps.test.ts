import type { GestureResponderEvent } from 'react-native';
import { ignoreStrayTaps } from './ignoreStrayTaps';

type Tap = { on: string; at: number; x?: number };

const pointers = {
  finger: ({ x = 200 }: Tap) => ({ changedTouches: [{ pageX: x, pageY: 800 }] }),
  mouse: ({ x = 200 }: Tap) => ({ pageX: x, pageY: 800, detail: 1 }),
  keyboard: () => ({ pageX: 0, pageY: 0, detail: 0 }),
  'screen reader': () => ({}),
};

let start = 0;

/** Returns the elements whose `onPress` was called. */
const tap = (pointer: keyof typeof pointers, taps: Tap[]) => {
  // Long after the taps of the previous test.
  start += 60_000;
  const pressed: string[] = [];
  const press = ignoreStrayTaps((event: GestureResponderEvent) => pressed.push(String(event.currentTarget)));
  for (const one of taps)
    press({
      currentTarget: one.on,
      timeStamp: start + one.at,
      nativeEvent: pointers[pointer](one),
    } as unknown as GestureResponderEvent);
  return pressed;
};

const NEXT = { on: 'next', at: 0 };

it.each<[string, Tap[], string[]]>([
  ['ignores a second tap on a button that has just appeared', [NEXT, { on: 'pay', at: 420 }], ['next']],
  ['ignores a second tap a little beside the first one', [NEXT, { on: 'pay', at: 60, x: 215 }], ['next']],
  [
    'ignores a third tap on the same button',
    [NEXT, { on: 'pay', at: 300 }, { on: 'pay', at: 600 }],
    ['next'],
  ],
  ['accepts a tap on a new button after half a second', [NEXT, { on: 'pay', at: 500 }], ['next', 'pay']],
  ['accepts quick taps on neighbouring buttons', [NEXT, { on: 'back', at: 100, x: 173 }], ['next', 'back']],
  [
    'accepts quick taps on a single button',
    [NEXT, { ...NEXT, at: 100 }, { ...NEXT, at: 200 }],
    ['next', 'next', 'next'],
  ],
])('%s', (_, taps, pressed) => {
  expect([tap('finger', taps), tap('mouse', taps)]).toEqual([pressed, pressed]);
});

it.each(['keyboard', 'screen reader'] as const)(
  'accepts quick presses on two buttons from a %s',
  (pointer) => {
    expect(tap(pointer, [NEXT, { on: 'pay', at: 60 }])).toEqual(['next', 'pay']);
  },
);
