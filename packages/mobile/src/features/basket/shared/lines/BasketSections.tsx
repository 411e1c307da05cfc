import { Children, isValidElement, type ReactNode } from 'react';
import { WithSeparators } from '@/ui/cards/Separator';
import { BasketChildrenContainer, Section } from './containers';

type BasketSectionsProps = { children?: ReactNode; footer?: ReactNode };

/** The sections of a basket with separators between them, and the content that the screen adds below. */
export function BasketSections({ children, footer }: BasketSectionsProps) {
  const sections = Children.toArray(children).filter(isValidElement);
  return (
    <>
      <WithSeparators>
        {sections.map((section) => (
          <Section key={section.key}>{section}</Section>
        ))}
      </WithSeparators>
      {footer ? <BasketChildrenContainer>{footer}</BasketChildrenContainer> : null}
    </>
  );
}
