import type { InlineButtonProps } from './InlineButton';
import { TextButton } from './TextButton';

/** Browsers keep a button on its line, and only a button answers to the keyboard. */
export const InlineButton = (props: InlineButtonProps) => <TextButton {...props} />;
