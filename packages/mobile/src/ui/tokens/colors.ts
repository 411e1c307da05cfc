import { withOpacity } from './colorFunctions';

const INK = '#2F2F2F';
const WHITE = '#ffffff';

export const colors = {
  ink10: '#F5F4F2',
  ink20: '#F1F0ED',
  ink50: '#9B9B9B',
  ink100: INK,
  ink110: '#1A1A1A',
  ink120: '#000000',
  primary10: '#fdf3f0',
  primary20: '#fdccb5',
  orangelight: '#f99e7a',
  primary100: '#ea663f',
  darkprimary: '#de613c',
  pink20: '#FFE6F2',
  pink40: '#FFCDE5',
  pink100: '#FF82BF',
  pink120: '#F261A1',
  yellow20: '#FCF5CC',
  yellow60: '#F6E066',
  yellow100: '#f0cc00',
  blue100: '#C0D3E5',
  cream100: '#f7eddb',
  error10: '#FCECED',
  error100: '#e13f48',
  success10: '#E7F6F0',
  success100: '#079c66',
  info10: '#E8F2F9',
  info100: '#1b7cc0',
  white100: WHITE,
  background: WHITE,
  border: '#F1F0ED',
  disabled: withOpacity(INK, 0.7),
  a20ink100: withOpacity(INK, 0.2),
  transparent: 'transparent',
  whiteAlpha50: withOpacity(WHITE, 0.5),
  whiteAlpha60: withOpacity(WHITE, 0.6),
  backdrop: withOpacity('#000000', 0.6),
} as const;

export type ColorName = keyof typeof colors;
