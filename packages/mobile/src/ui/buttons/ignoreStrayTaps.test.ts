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

/** The elements whose handlers ran. */
const tap = (pointer: keyof typeof pointers, taps: Tap[]) => {
  // Long after the taps of the last test.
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
  ['drops the second tap on what has come up', [NEXT, { on: 'pay', at: 420 }], ['next']],
  ['drops it also a little beside the first', [NEXT, { on: 'pay', at: 60, x: 215 }], ['next']],
  ['drops a third one', [NEXT, { on: 'pay', at: 300 }, { on: 'pay', at: 600 }], ['next']],
  ['lets the customer go on after a moment', [NEXT, { on: 'pay', at: 500 }], ['next', 'pay']],
  ['lets neighbours be pressed fast', [NEXT, { on: 'back', at: 100, x: 160 }], ['next', 'back']],
  [
    'lets one button be pressed fast',
    [NEXT, { ...NEXT, at: 100 }, { ...NEXT, at: 200 }],
    ['next', 'next', 'next'],
  ],
])('%s', (_, taps, pressed) => {
  expect([tap('finger', taps), tap('mouse', taps)]).toEqual([pressed, pressed]);
});

it.each(['keyboard', 'screen reader'] as const)('never holds up a %s', (pointer) => {
  expect(tap(pointer, [NEXT, { on: 'pay', at: 60 }])).toEqual(['next', 'pay']);
});
