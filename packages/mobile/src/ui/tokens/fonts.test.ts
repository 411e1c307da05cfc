import { Platform } from 'react-native';
import { fontMaker } from './fonts';

it.each([
  ['android', 'WorkSans', 'semiBold', 'WorkSans-SemiBold', '400'],
  ['android', 'JosefinSans', 'medium', 'JosefinSans-SemiBold', '400'],
  ['android', 'Mikela', undefined, undefined, '400'],
  ['ios', 'WorkSans', 'semiBold', 'Work Sans', '600'],
  ['ios', 'WorkSans', undefined, 'Work Sans', '400'],
  ['ios', 'Mikela', undefined, 'Mikela', undefined],
] as const)(
  'on %s, finds the font for %s with weight %s',
  (system, family, weight, fontFamily, fontWeight) => {
    jest.replaceProperty(Platform, 'OS', system);
    expect(fontMaker({ family, weight })).toMatchObject({ fontFamily, fontWeight });
  },
);
