import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { WithSeparators } from '@/ui/cards/WithSeparators';
import { BasketChildrenContainer, Section, StyledBasketContainer } from './containers';

type BasketSectionsProps = { children?: ReactNode; footer?: ReactNode };

const styles = StyleSheet.create({ last: { marginBottom: 0 } });

/** The sections of a basket with separators between them, and the content that the screen adds below. */
export function BasketSections({ children, footer }: BasketSectionsProps) {
  const sections = Children.toArray(children).filter(isValidElement);
  return (
    <StyledBasketContainer>
      <WithSeparators>
        {sections.map((section) => (
          <Section key={section.key} style={section === sections.at(-1) && styles.last}>
            {section}
          </Section>
        ))}
      </WithSeparators>
      {footer ? <BasketChildrenContainer>{footer}</BasketChildrenContainer> : null}
    </StyledBasketContainer>
  );
}
