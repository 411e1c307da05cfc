import { memo, useId, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';
import { AnimatedPlaceholder } from './AnimatedPlaceholder';
import { applyMask } from './applyMask';
import { BottomMessage, getAriaErrorProps, type InputError } from './BottomMessage';
import type { FieldProps } from './formField';
import { getInputColors, type InputVariant } from './getInputColors';
import { InputFrame, type InputFrameProps } from './InputFrame';
import {
  getMultilineHeight,
  INPUT_BORDER_WIDTH,
  INPUT_HEIGHT,
  INPUT_MARGIN_BOTTOM,
  INPUT_PADDING_HORIZONTAL,
} from './inputMetrics';
import { useLabelScale } from './useLabelScale';

export type InputProps = Omit<TextInputProps, 'style'> &
  Omit<FieldProps, 'children'> &
  InputFrameProps & {
    /** `true` only colours the field, a string is also shown below it. Ignored while the field has the focus. */
    error?: InputError;
    /** Help text below the field. */
    message?: string;
    variant?: InputVariant;
    hasMargin?: boolean;
    /** For whole numbers: "99" accepts up to two digits. */
    mask?: string;
    /** Shows the colours of a focused field. */
    forceFocus?: boolean;
    /** The id of the error message, if a control that covers the text field refers to it. */
    messageId?: string;
    style?: StyleProp<ViewStyle>;
  };

/** The room for the label above the text. */
const LABEL_HEIGHT = Platform.select({ android: 15, default: 20 });

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  margin: { marginBottom: INPUT_MARGIN_BOTTOM },
  textInput: {
    minHeight: INPUT_HEIGHT - 2 * INPUT_BORDER_WIDTH,
    paddingHorizontal: INPUT_PADDING_HORIZONTAL,
    paddingTop: Platform.select({ android: 0, default: 8 }),
    paddingBottom: Platform.select({ android: 0, default: 5 }),
    // The frame shows the focus instead of an outline.
    ...Platform.select({ web: { outlineStyle: 'solid', outlineWidth: 0 } }),
  },
});

/** The base of all text fields of the app. */
export const Input = memo(function Input({
  name: _name,
  validator: _validator,
  excluded: _excluded,
  error,
  message,
  variant = 'default',
  hasMargin = true,
  prefix,
  suffix,
  icon,
  mask,
  forceFocus = false,
  messageId: givenMessageId,
  style,
  onFocus,
  onBlur,
  onChangeText,
  defaultValue = '',
  value,
  accessibilityLabel,
  ...textInputProps
}: InputProps) {
  const ownMessageId = useId();
  const messageId = givenMessageId ?? ownMessageId;
  const [isFocused, setIsFocused] = useState(false);
  // For callers that pass no `value`: the label must know whether the field is empty.
  const [typed, setTyped] = useState(defaultValue);
  const labelScale = useLabelScale();
  const { placeholder, editable = true, multiline = false } = textInputProps;
  const text = value ?? typed;
  const hasValue = Boolean(text);
  const inputColors = getInputColors({ error, hasValue, isFocused: isFocused || forceFocus, variant });

  const change = (newText: string) => {
    const accepted = mask ? applyMask(newText, mask) : newText;
    setTyped(accepted);
    onChangeText?.(accepted);
  };
  const focus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const blur = (event: BlurEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  return (
    <View style={[style, !editable && styles.dimmed, hasMargin && styles.margin]} testID="container">
      <InputFrame
        colors={inputColors}
        hasSquareBottom={variant === 'transparent' && Boolean(error) && !isFocused}
        prefix={prefix}
        suffix={suffix}
        icon={icon}
      >
        <TextInput
          aria-label={accessibilityLabel ?? placeholder}
          {...getAriaErrorProps(error, messageId)}
          {...textInputProps}
          value={text}
          onChangeText={change}
          onFocus={focus}
          onBlur={blur}
          placeholderTextColor={colors.transparent}
          // On iOS, "done" would also add a line.
          returnKeyType={multiline ? undefined : 'done'}
          underlineColorAndroid={colors.transparent}
          style={[
            getDefaultTextStyle({ weight: 'medium' }),
            styles.textInput,
            placeholder ? { paddingTop: LABEL_HEIGHT * labelScale } : undefined,
            // Enlarged text has higher lines, and more of them.
            multiline && {
              minHeight: getMultilineHeight(textInputProps.numberOfLines) * labelScale ** 2,
              textAlignVertical: 'top',
            },
            { color: inputColors.textColor },
          ]}
        />
        {placeholder ? (
          <AnimatedPlaceholder
            color={inputColors.placeholder}
            isActive={isFocused || hasValue}
            canWrap={multiline}
            placeholder={placeholder}
          />
        ) : null}
      </InputFrame>
      <BottomMessage id={messageId} error={error} message={message} isFocused={isFocused} variant={variant} />
    </View>
  );
});

export const Textarea = (props: InputProps) => <Input {...props} multiline />;
