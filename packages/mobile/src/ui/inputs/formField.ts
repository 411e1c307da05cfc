import type { Validator } from '@tolvik/common/validators/validators';
import type { ReactElement, ReactNode } from 'react';

type FieldText = string | null | undefined;
export type FieldValidator = Validator<FieldText>;

type FormField = {
  /** What a form calls the value of the input. */
  name?: string;
  /** Gives the message to show, or nothing. */
  validator?: FieldValidator;
};

/** What a form reads of the elements inside it. */
export type FieldProps = FormField & {
  /** The screen looks after this element itself. */
  excluded?: boolean;
  children?: ReactNode;
};

/** Gives an input the name and the validator that it has in a form when its screen says nothing else. */
export const withFormField = <Props>(component: (props: Props) => ReactNode, formField: FormField) =>
  Object.assign(component, { formField });

const hasFormField = (type: unknown): type is { formField: FormField } =>
  typeof type === 'function' && 'formField' in type;

export const getFormField = ({ type, props }: ReactElement<FieldProps>): FormField => {
  const defaults = hasFormField(type) ? type.formField : {};
  return { name: props.name ?? defaults.name, validator: props.validator ?? defaults.validator };
};
