import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/ui/typography/Title';

/** A component ref is the element itself in a browser. */
const unfold = (element: unknown) => {
  if (!(element instanceof HTMLElement)) return;
  for (const header of element.querySelectorAll<HTMLElement>('[aria-expanded="false"]')) header.click();
};

/** A basket as it first shows, then with all its sections open. */
export const Specimen = ({ name, children }: { name: string; children: ReactNode }) => (
  <View>
    <Title>{name}</Title>
    {children}
    <View ref={unfold}>{children}</View>
  </View>
);
