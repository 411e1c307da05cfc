import { fireEvent, screen } from '@testing-library/react-native';

type Drawn = ReturnType<typeof screen.toJSON> | string;

const join = (drawn: Drawn): string => {
  // French has a non-breaking space before ? ! : and ; which tests can write as a normal space.
  if (typeof drawn === 'string') return drawn.replace(/\u00a0(?=[?!:;])/g, ' ');
  return (drawn?.children ?? []).map(join).join('');
};

const collect = (drawn: Drawn): string[] => {
  if (!drawn || typeof drawn === 'string') return [];
  return drawn.type === 'Text' ? [join(drawn).trim()] : (drawn.children ?? []).flatMap(collect);
};

/** The visible texts, from top to bottom. */
export const readTexts = () => collect(screen.toJSON());

/** Opens all collapsed sections. */
export const expandAll = async () => {
  for (const header of screen.queryAllByRole('button', { expanded: false })) await fireEvent.press(header);
};
