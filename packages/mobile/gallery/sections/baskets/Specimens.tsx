import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/ui/typography/Title';
import { AsInApp } from './AsInApp';

/** A component's ref is the element itself in a browser. */
const expandAll = (element: unknown) => {
  if (!(element instanceof HTMLElement)) return;
  for (const header of element.querySelectorAll<HTMLElement>('[aria-expanded="false"]')) header.click();
};

type SpecimensProps<Choices> = {
  /** What the customer chose, by a name. */
  specimens: Record<string, Choices>;
  show: (choices: Choices) => ReactNode;
};

/** Each basket as it first shows, then with all its sections open. */
export const Specimens = <Choices,>({ specimens, show }: SpecimensProps<Choices>) => (
  <AsInApp>
    {Object.entries(specimens).map(([name, choices]) => (
      <View key={name} style={{ rowGap: 20, marginBottom: 20 }}>
        <Title>{name}</Title>
        {show(choices)}
        <View ref={expandAll}>{show(choices)}</View>
      </View>
    ))}
  </AsInApp>
);
