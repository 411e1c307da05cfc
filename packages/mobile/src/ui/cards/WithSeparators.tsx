import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { Separator, type SeparatorProps } from './Separator';

type WithSeparatorsProps = SeparatorProps & { children?: ReactNode };

/** Renders a separator between its children. Ignores children that are false or null. */
export const WithSeparators = ({ children, ...separator }: WithSeparatorsProps) =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((child, index) => (
      <Fragment key={child.key}>
        {index > 0 ? <Separator {...separator} /> : null}
        {child}
      </Fragment>
    ));
