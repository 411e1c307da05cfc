import { fireEvent, screen } from '@testing-library/react-native';

type Drawn = ReturnType<typeof screen.toJSON> | string;

const join = (drawn: Drawn): string => {
  // What only keeps a mark on its line is not worth a word in a test.
  if (typeof drawn === 'string') return drawn.replace(/\u00a0(?=[?!:;])/g, ' ');
  return (drawn?.children ?? []).map(join).join('');
};

const collect = (drawn: Drawn): string[] => {
  if (!drawn || typeof drawn === 'string') return [];
  return drawn.type === 'Text' ? [join(drawn).trim()] : (drawn.children ?? []).flatMap(collect);
};

/** What a person reads on the screen, from top to bottom. */
export const readTexts = () => collect(screen.toJSON());

/** Opens all that can be opened. */
export const expandAll = async () => {
  for (const header of screen.queryAllByRole('button', { expanded: false })) await fireEvent.press(header);
};
