import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/ui/typography/Title';
import { AppProviders } from './AppProviders';

/** In a browser, the ref of a React Native component is its DOM element. */
const expandAll = (element: unknown) => {
  if (!(element instanceof HTMLElement)) return;
  for (const header of element.querySelectorAll<HTMLElement>('[aria-expanded="false"]')) header.click();
};

type ExamplesProps<Choices> = {
  /** The customer's choices, by the title of the example. */
  examples: Record<string, Choices>;
  show: (choices: Choices) => ReactNode;
};

/** Each basket twice: in its initial state, and with all sections expanded. */
export const Examples = <Choices,>({ examples, show }: ExamplesProps<Choices>) => (
  <AppProviders>
    {Object.entries(examples).map(([name, choices]) => (
      <View key={name} style={{ rowGap: 20, marginBottom: 20 }}>
        <Title>{name}</Title>
        {show(choices)}
        <View ref={expandAll}>{show(choices)}</View>
      </View>
    ))}
  </AppProviders>
);
