/*
 * Renders an underlined, pressable piece of text, and holds the link type and the resolver that
 * the other rich text code uses. The component opens nothing itself: its caller supplies
 * `onPress`, which is wrapped before it reaches the `Text`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';
import { linkKeyboardProps } from '@/ui/buttons/keyboard';

export type RichTextLink = { url?: string };

export const linkResolver = (link: RichTextLink) => link.url;

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });

type HoverableLinkProps = {
  outerStyle?: StyleProp<TextStyle>;
  /** Unused: phones have no hover state. */
  hoverStyle?: StyleProp<TextStyle>;
  /**
   * `onPress` is required because the component passes it to `ignoreStrayTaps` without a check.
   */
  linkProps: Pick<TextProps, 'aria-label'> & { onPress: NonNullable<TextProps['onPress']> };
  children?: ReactNode;
};

/** A link inside a line of text. */
export const HoverableLink = ({ outerStyle, linkProps, children }: HoverableLinkProps) => (
  <Text
    role="link"
    style={[styles.link, outerStyle]}
    {...linkKeyboardProps}
    {...linkProps}
    onPress={ignoreStrayTaps(linkProps.onPress)}
  >
    {children}
  </Text>
);
