import type { ReactNode } from 'react';
import type { AddressProps } from '../Address/Address';

/** What only the screen that shows the basket can say. */
export type BasketScreenProps = Omit<AddressProps, 'address'> & {
  /** Stands under the basket. */
  children?: ReactNode;
};
