import type { InputError } from './BottomMessage';

/** Says in browsers that a field is wrong, and which text tells why. Phones have no word for it. */
export const getAriaErrorProps = (error: InputError | undefined, messageId: string) =>
  error ? { 'aria-invalid': true, 'aria-describedby': messageId } : undefined;
