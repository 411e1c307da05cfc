import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

export type InputVariant = 'default' | 'transparent';

export type InputColors = {
  background: string;
  /** A colour, or "gradient" for the primary gradient. */
  border: string;
  icon: string;
  /** The colour of the floating label. */
  placeholder: string;
  textColor: string;
};

type InputState = { error?: unknown; hasValue?: boolean; isFocused?: boolean; variant?: InputVariant };

const BASE_COLORS: Record<InputVariant, InputColors> = {
  default: {
    background: colors.ink10,
    border: colors.ink10,
    icon: colors.ink100,
    placeholder: withOpacity(colors.ink100, 0.7),
    textColor: colors.ink100,
  },
  transparent: {
    background: colors.transparent,
    border: withOpacity(colors.white100, 0.5),
    icon: colors.ink100,
    placeholder: colors.ink100,
    textColor: colors.ink120,
  },
};

const FILLED_PLACEHOLDERS: Record<InputVariant, string> = {
  default: colors.ink50,
  transparent: colors.ink100,
};

const ERROR_COLORS = {
  background: colors.white100,
  border: colors.error100,
  icon: colors.error100,
  placeholder: colors.error100,
};

const FOCUS_COLORS = {
  background: colors.white100,
  border: 'gradient',
  icon: colors.ink100,
  placeholder: colors.primary100,
};

/** A focused field does not show its error, because the customer is still typing. */
export const getInputColors = ({
  error,
  hasValue,
  isFocused,
  variant = 'default',
}: InputState): InputColors => ({
  ...BASE_COLORS[variant],
  ...(hasValue && { placeholder: FILLED_PLACEHOLDERS[variant] }),
  ...(error ? ERROR_COLORS : {}),
  ...(isFocused && FOCUS_COLORS),
});
