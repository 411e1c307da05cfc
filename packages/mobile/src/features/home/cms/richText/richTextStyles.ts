import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Node types that are rendered as plain text. */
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
// One style type for texts, views and images: each component ignores the properties that it does not support.
type AnyStyle = TextStyle & ViewStyle & ImageStyle;
export type RichTextStyles = Partial<Record<StyleKey, AnyStyle>>;
export type ComputedStyles = Record<StyleKey, StyleProp<AnyStyle>>;

/** The style of each node type, on top of the default style. */
export const computeStyles = (defaultStyle: AnyStyle = {}, styles: RichTextStyles = {}) =>
  Object.fromEntries<StyleProp<AnyStyle>>(
    STYLE_KEYS.map((key) => [key, [defaultStyle, styles[key]]]),
  ) as ComputedStyles;
