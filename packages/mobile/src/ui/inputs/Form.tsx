import { Children, Component, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type FieldProps, type FieldValidator, getFormField } from './formField';

/** The message to show under the field of that name. */
export type FieldError = { name: string; error: string };

/** By the name of their input. */
type FormValues = { [name: string]: unknown };

type FormProps<Values extends FormValues> = {
  /** Read once, as are `errors`: a form keeps its own values until it leaves the screen. */
  initial?: Values | null;
  errors?: FieldError[];
  /** Called at first, after each change, and when a field loses the focus. */
  onChange?: (values: Values, state: { errors: FieldError[] }) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type FormState<Values> = { form: Values; errors: FieldError[] };

type Handlers = {
  onChangeText: (value: unknown) => void;
  onBlur: () => void;
};

/** What a named input is given, in place of its own. */
type WiredProps = Handlers & { value: unknown; error?: string };

/**
 * Owns the values and the errors of the named inputs inside it, however deep they stand.
 * Texts are not drawn, unless they stand in an element that is `excluded`.
 */
export class Form<Values extends FormValues = FormValues> extends Component<
  FormProps<Values>,
  FormState<Values>
> {
  override state: FormState<Values> = {
    form: this.props.initial ?? ({} as Values),
    errors: this.props.errors ?? [],
  };

  /** The same functions at each drawing, so that only the field that changes is drawn again. */
  private readonly handlers = new Map<string, Handlers & { validator?: FieldValidator }>();

  override componentDidMount() {
    this.report();
  }

  report = () => {
    const { form, errors } = this.state;
    this.props.onChange?.(form, { errors });
  };

  validationErrors(name: string, value: unknown, validator?: FieldValidator, errors = this.state.errors) {
    const error = validator?.(value as string | undefined);
    const others = errors.filter((other) => other.name !== name);
    return error ? [...others, { name, error }] : others;
  }

  /** Works on the state as it will be: autofill changes several fields before the form is drawn again. */
  change(name: string, value: unknown, validator?: FieldValidator) {
    this.setState(
      ({ form, errors }) => ({
        form: { ...form, [name]: value },
        errors: this.validationErrors(name, value, validator, errors),
      }),
      this.report,
    );
  }

  onBlur(name: string, validator?: FieldValidator) {
    this.setState(
      ({ form, errors }) => ({ errors: this.validationErrors(name, form[name], validator, errors) }),
      this.report,
    );
  }

  private getHandlers(name: string, validator?: FieldValidator) {
    const known = this.handlers.get(name);
    if (known && known.validator === validator) return known;
    const handlers = {
      validator,
      onChangeText: (value: unknown) => this.change(name, value, validator),
      onBlur: () => this.onBlur(name, validator),
    };
    this.handlers.set(name, handlers);
    return handlers;
  }

  private wrapInput(input: ReactElement<FieldProps & WiredProps>, name: string, validator?: FieldValidator) {
    const { onChangeText, onBlur } = this.getHandlers(name, validator);
    const error = this.state.errors.find((one) => one.name === name)?.error;
    return cloneElement(input, { value: this.state.form[name], onChangeText, onBlur, error });
  }

  wrapInputs(children: ReactNode): ReactNode {
    return Children.map(children, (child) => {
      if (!isValidElement<FieldProps & WiredProps>(child)) return null;
      if (child.props.excluded) return child;
      const { name, validator } = getFormField(child);
      if (name) return this.wrapInput(child, name, validator);
      if (child.props.children === undefined) return child;
      return cloneElement(child, undefined, this.wrapInputs(child.props.children));
    });
  }

  override render() {
    return <View style={this.props.style}>{this.wrapInputs(this.props.children)}</View>;
  }
}
