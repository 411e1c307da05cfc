import { Children, isValidElement, type ReactNode } from 'react';
import { WithSeparators } from '@/ui/cards/WithSeparators';
import { BasketChildrenContainer, Section, StyledBasketContainer } from './containers';

type BasketSectionsProps = { children?: ReactNode; footer?: ReactNode };

/** A basket: its sections, with a line between those that are there, and what the screen adds below. */
export const BasketSections = ({ children, footer }: BasketSectionsProps) => (
  <StyledBasketContainer>
    <WithSeparators>
      {Children.toArray(children)
        .filter(isValidElement)
        .map((section) => (
          <Section key={section.key}>{section}</Section>
        ))}
    </WithSeparators>
    {footer ? <BasketChildrenContainer>{footer}</BasketChildrenContainer> : null}
  </StyledBasketContainer>
);
