import { memo, type ReactNode, useId, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';
import { Affix } from './Affix';
import { AnimatedPlaceholder } from './AnimatedPlaceholder';
import { applyMask } from './applyMask';
import { BottomMessage, type InputError } from './BottomMessage';
import type { FieldProps } from './formField';
import { getAriaErrorProps } from './getAriaErrorProps';
import { getInputColors, type InputVariant } from './getInputColors';
import { getMultilineHeight } from './inputMetrics';
import { inputStyles as styles } from './inputStyles';

export type InputProps = Omit<TextInputProps, 'style'> &
  Omit<FieldProps, 'children'> & {
    /** Any true value colours the field, a text also shows under it; neither while the field has the focus. */
    error?: InputError;
    /** Help under the field. */
    message?: string;
    variant?: InputVariant;
    hasMargin?: boolean;
    prefix?: ReactNode;
    suffix?: ReactNode;
    icon?: { name: IconName; size?: 'sm' | 'md' };
    /** 9 stands for one digit: "99" takes a number up to 99. */
    mask?: string;
    /** Draws the colours of the focus without having it. */
    forceFocus?: boolean;
    /** For a control that takes the place of the text entry and refers to the message itself. */
    messageId?: string;
    style?: StyleProp<ViewStyle>;
  };

/** The one text field of the app: everything that takes typed text is built on it. */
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
  ...entryProps
}: InputProps) {
  const ownMessageId = useId();
  const messageId = givenMessageId ?? ownMessageId;
  const [isFocused, setIsFocused] = useState(false);
  // Kept for callers that only listen: the label must know that the field is not empty.
  const [typed, setTyped] = useState(defaultValue);
  const { placeholder, editable = true, multiline = false } = entryProps;
  const text = value ?? typed;
  const hasValue = Boolean(text);
  const look = getInputColors({ error, hasValue, isFocused: isFocused || forceFocus, variant });
  const squareBottom = variant === 'transparent' && error && !isFocused ? styles.squareBottom : undefined;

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
      <Gradient
        colors={look.border === 'gradient' ? undefined : look.border}
        style={[styles.frame, squareBottom]}
      >
        <View
          style={[styles.field, { backgroundColor: look.background }, squareBottom]}
          testID="input-background"
        >
          {prefix ? <Affix type="prefix">{prefix}</Affix> : null}
          <View style={styles.textArea}>
            <TextInput
              aria-label={accessibilityLabel ?? placeholder}
              {...getAriaErrorProps(error, messageId)}
              {...entryProps}
              value={text}
              onChangeText={change}
              onFocus={focus}
              onBlur={blur}
              placeholderTextColor={colors.transparent}
              returnKeyType="done"
              underlineColorAndroid={colors.transparent}
              style={[
                getDefaultTextStyle({ weight: 'medium' }),
                styles.entry,
                placeholder ? styles.belowLabel : undefined,
                multiline && { minHeight: getMultilineHeight(entryProps.numberOfLines) },
                { color: look.textColor },
              ]}
            />
            {placeholder ? (
              <AnimatedPlaceholder
                color={look.placeholder}
                isActive={isFocused || hasValue}
                canWrap={multiline}
                placeholder={placeholder}
              />
            ) : null}
          </View>
          {suffix ? <Affix type="suffix">{suffix}</Affix> : null}
          {icon ? (
            <Icon
              name={icon.name}
              size={icon.size === 'sm' ? 12 : 20}
              color={look.icon}
              style={styles.icon}
            />
          ) : null}
        </View>
      </Gradient>
      <BottomMessage id={messageId} error={error} message={message} isFocused={isFocused} variant={variant} />
    </View>
  );
});
