import { Children, Component, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type FieldProps, type FieldValidator, type FormField, getFormField } from './formField';

/** The error message of the field with this name. */
export type FieldError = { name: string; error: string };

/** The keys are the names of the inputs. */
type FormValues = { [name: string]: unknown };

type FormProps<Values extends FormValues> = {
  /** Both are read only on mount: the form keeps its own values and errors. */
  initial?: Values | null;
  errors?: FieldError[];
  /** Called on mount, after each change of a value, and when a field loses the focus. */
  onChange?: (values: Values, state: { errors: FieldError[] }) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type FormState<Values> = { values: Values; errors: FieldError[] };

type Handlers = {
  onChangeText: (value: unknown) => void;
  onBlur: () => void;
};

/** The form sets these props on inputs that have a name, and replaces their own. */
type InjectedProps = Handlers & { value: unknown; error?: string };

/**
 * Stores the values and errors of all inputs in its children that have a name, at any depth. It does not find an input
 * that another component renders: create that component with `withFormField`, or give it a `name`.
 * Plain texts inside it are not rendered, except in an element with the prop `excluded`.
 */
export class Form<Values extends FormValues = FormValues> extends Component<
  FormProps<Values>,
  FormState<Values>
> {
  override state: FormState<Values> = {
    values: this.props.initial ?? ({} as Values),
    errors: this.props.errors ?? [],
  };

  /** Memoized handlers: inputs get the same functions at each render, so that only the changed one renders again. */
  private readonly handlers = new Map<string, Handlers & Omit<FormField, 'name'>>();

  override componentDidMount() {
    this.report();
  }

  /**
   * The state keeps the text as typed, because some Android keyboards repeat letters if the text of an input changes
   * while the customer types.
   */
  private clean(name: string, value: unknown) {
    const clean = this.handlers.get(name)?.clean;
    return clean && typeof value === 'string' ? clean(value) : value;
  }

  report = () => {
    const values = Object.entries(this.state.values).map(([name, value]) => [name, this.clean(name, value)]);
    this.props.onChange?.(Object.fromEntries(values), { errors: this.state.errors });
  };

  validationErrors(name: string, value: unknown, validator?: FieldValidator, errors = this.state.errors) {
    const error = validator?.(this.clean(name, value) as string | undefined);
    const others = errors.filter((other) => other.name !== name);
    return error ? [...others, { name, error }] : others;
  }

  /** Passes a function to `setState`, because autofill changes several fields before the form renders again. */
  change(name: string, value: unknown, validator?: FieldValidator) {
    this.setState(
      ({ values, errors }) => ({
        values: { ...values, [name]: value },
        errors: this.validationErrors(name, value, validator, errors),
      }),
      this.report,
    );
  }

  onBlur(name: string, validator?: FieldValidator) {
    this.setState(
      ({ values, errors }) => ({ errors: this.validationErrors(name, values[name], validator, errors) }),
      this.report,
    );
  }

  private getHandlers(name: string, { validator, clean }: FormField) {
    const cached = this.handlers.get(name);
    if (cached && cached.validator === validator) return cached;
    const handlers = {
      validator,
      clean,
      onChangeText: (value: unknown) => this.change(name, value, validator),
      onBlur: () => this.onBlur(name, validator),
    };
    this.handlers.set(name, handlers);
    return handlers;
  }

  private wrapInput(input: ReactElement<FieldProps & InjectedProps>, name: string, field: FormField) {
    const { onChangeText, onBlur } = this.getHandlers(name, field);
    const error = this.state.errors.find((other) => other.name === name)?.error;
    return cloneElement(input, { value: this.state.values[name], onChangeText, onBlur, error });
  }

  wrapInputs(children: ReactNode): ReactNode {
    return Children.map(children, (child) => {
      if (!isValidElement<FieldProps & InjectedProps>(child)) return null;
      if (child.props.excluded) return child;
      const field = getFormField(child);
      if (field.name) return this.wrapInput(child, field.name, field);
      if (child.props.children === undefined) return child;
      return cloneElement(child, undefined, this.wrapInputs(child.props.children));
    });
  }

  override render() {
    return <View style={this.props.style}>{this.wrapInputs(this.props.children)}</View>;
  }
}
