import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** The kinds that are nothing but text. */
export const TEXT_TYPES = [
  'heading1',
  'heading2',
  'heading3',
  'heading4',
  'heading5',
  'heading6',
  'paragraph',
  'preformatted',
  'strong',
  'em',
  'label',
] as const;

const STYLE_KEYS = [
  ...TEXT_TYPES,
  'listItem',
  'list',
  'oList',
  'oListItem',
  'hyperlink',
  'hyperlinkHover',
  'image',
  'imageWrapper',
  'embed',
  'span',
] as const;

type StyleKey = (typeof STYLE_KEYS)[number];
// Texts, boxes and pictures share the table: each drawing takes from its style what it can use.
type AnyStyle = TextStyle & ViewStyle & ImageStyle;
export type RichTextStyles = Partial<Record<StyleKey, AnyStyle>>;
export type ComputedStyles = Record<StyleKey, StyleProp<AnyStyle>>;

/** Each kind of text in its own style, over the one that all share. */
export const computeStyles = (defaultStyle: AnyStyle = {}, styles: RichTextStyles = {}) =>
  Object.fromEntries<StyleProp<AnyStyle>>(
    STYLE_KEYS.map((key) => [key, [defaultStyle, styles[key]]]),
  ) as ComputedStyles;
