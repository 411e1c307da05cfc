import type { ReactNode } from 'react';
import type { AddressProps } from '../Address/Address';

/** Props that the screen passes. Everything else comes from the store. */
export type BasketScreenProps = Omit<AddressProps, 'address'> & {
  /** Rendered below the basket. */
  children?: ReactNode;
};
