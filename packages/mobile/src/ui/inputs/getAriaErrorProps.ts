import type { InputError } from './BottomMessage';

/** Marks a field as invalid for screen readers, and refers to its error message. Has an effect in browsers only. */
export const getAriaErrorProps = (error: InputError | undefined, messageId: string) =>
  error ? { 'aria-invalid': true, 'aria-describedby': messageId } : undefined;
