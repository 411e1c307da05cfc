import type { Validator } from '@tolvik/common/validators/validators';
import type { ReactElement, ReactNode } from 'react';

type FieldText = string | null | undefined;
export type FieldValidator = Validator<FieldText>;

export type FormField = {
  /** The key of the input's value in the form. */
  name?: string;
  /** Returns the error message to show, or undefined. */
  validator?: FieldValidator;
  /** Applied to the typed text before it is validated and reported. The input still shows the typed text. */
  clean?: (typed: string) => string;
};

/** The props that a `Form` reads from the elements inside it. */
export type FieldProps = Omit<FormField, 'clean'> & {
  /** The form leaves this element unchanged. */
  excluded?: boolean;
  children?: ReactNode;
};

/** Sets the default `name` and `validator` of an input inside a `Form`. */
export const withFormField = <Props>(component: (props: Props) => ReactNode, formField: FormField) =>
  Object.assign(component, { formField });

const hasFormField = (type: unknown): type is { formField: FormField } =>
  typeof type === 'function' && 'formField' in type;

export const getFormField = ({ type, props }: ReactElement<FieldProps>): FormField => {
  const defaults = hasFormField(type) ? type.formField : {};
  return { ...defaults, name: props.name ?? defaults.name, validator: props.validator ?? defaults.validator };
};
