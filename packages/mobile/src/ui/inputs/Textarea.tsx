import { Input, type InputProps } from './Input';

export const Textarea = (props: InputProps) => <Input {...props} multiline />;
