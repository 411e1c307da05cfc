/*
 * Builds the function that renders rich text nodes with plain React Native components. `serialize`
 * calls it for children before their parents, so each call wraps what earlier calls returned. A
 * custom renderer comes first, then the shared handling of text types, then the switch for the
 * remaining types. `computeStyles` prepares the styles that the function looks up, and `mapItems`
 * is exported so that custom list renderers can build their keys in the same way.
 */
import type { RTImageNode, RTLinkNode } from '@prismicio/client';
import type { RichTextFunctionSerializer } from '@prismicio/client/richtext';
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { openTextLink } from '@/integrations/browser/openAddress';
import { HoverableLink, linkResolver, type RichTextLink } from './HoverableLink';
import { ImageView } from './ImageView';

/** Node types that are rendered as plain text. */
const TEXT_TYPES = [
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

/**
 * Derived from the list, so a key added there is accepted in `RichTextStyles` and filled in by
 * `computeStyles`.
 */
type StyleKey = (typeof STYLE_KEYS)[number];
// One style type for texts, views and images: each component ignores the properties that it does not support.
type AnyStyle = TextStyle & ViewStyle & ImageStyle;
export type RichTextStyles = Partial<Record<StyleKey, AnyStyle>>;
/**
 * Unlike `RichTextStyles`, this has an entry for every key, so a renderer can read a style without
 * checking that it exists.
 */
type ComputedStyles = Record<StyleKey, StyleProp<AnyStyle>>;

/** The style of each node type, on top of the default style. */
export const computeStyles = (defaultStyle: AnyStyle = {}, styles: RichTextStyles = {}) =>
  Object.fromEntries<StyleProp<AnyStyle>>(
    STYLE_KEYS.map((key) => [key, [defaultStyle, styles[key]]]),
  ) as ComputedStyles;

/** Renders one node of the rich text. Its parameters are `type`, `element`, `text`, `children` and `key`. */
export type NodeRenderer = RichTextFunctionSerializer<ReactNode>;
export type Serializers = Partial<Record<string, NodeRenderer>>;

/**
 * Returns the matching literal rather than a boolean, so that TypeScript accepts the result as a
 * key of `styles`.
 */
const findTextType = (type: string) => TEXT_TYPES.find((textType) => textType === type);

/** Renders the items of a list, each with a unique key. */
export const mapItems = (
  children: ReactNode[],
  key: string,
  renderItem: (item: ReactNode, index: number, key: string) => ReactElement,
) =>
  children.map((item, index) =>
    renderItem(item, index, [key, isValidElement(item) ? item.key : undefined, index].join('_')),
  );

/** Renders a node with the custom renderer for its type in `serializers`, or else with `styles`. */
export const serializerWithStyle =
  (
    styles: ComputedStyles,
    onLinkPress?: (link: RichTextLink) => void,
    serializers: Serializers = {},
  ): NodeRenderer =>
  (type, element, text, children, key) => {
    // A custom renderer replaces the default entirely: it receives neither `styles` nor
    // `onLinkPress`.
    const customRenderer = serializers[type];
    if (customRenderer) return customRenderer(type, element, text, children, key);
    const textType = findTextType(type);
    if (textType)
      return (
        <Text key={key} style={styles[textType]} aria-label={type === 'heading1' ? 'header' : undefined}>
          {children}
        </Text>
      );

    switch (type) {
      case 'list-item':
      case 'o-list-item':
        // Has no wrapper, because the group adds the marker and the style. The group receives this
        // array as one item, in which `mapItems` finds no element key: in a group with key '3',
        // the items get '3__0', '3__1' and so on.
        return Children.toArray(children);
      case 'group-list-item':
        return (
          <View key={key} style={styles.list}>
            {mapItems(children, key, (item, _, itemKey) => (
              <Text key={itemKey} style={styles.listItem}>
                • <Text>{item}</Text>
              </Text>
            ))}
          </View>
        );
      case 'group-o-list-item':
        // The number is the position within this group plus one, so each separate list starts
        // again at 1.
        return (
          <View key={key} style={styles.oList}>
            {mapItems(children, key, (item, index, itemKey) => (
              <Text key={itemKey} style={styles.oListItem}>
                {`${index + 1}. `}
                <Text>{item}</Text>
              </Text>
            ))}
          </View>
        );
      case 'image':
        return (
          <Text key={key}>
            <ImageView
              element={element as RTImageNode}
              wrapperStyle={styles.imageWrapper}
              style={styles.image}
              onLinkPress={onLinkPress}
            />
          </Text>
        );
      case 'hyperlink': {
        const link = (element as RTLinkNode).data as RichTextLink | undefined;
        // Without link data, the words are kept as ordinary text.
        if (!link) return <Text key={key}>{children}</Text>;
        // The handler receives the whole link, while the default needs only its URL.
        const open = () => (onLinkPress ? onLinkPress(link) : openTextLink(linkResolver(link)));
        return (
          <HoverableLink key={key} outerStyle={styles.hyperlink} linkProps={{ onPress: open }}>
            {children}
          </HoverableLink>
        );
      }
      case 'span':
        // These are the innermost pieces of text. They inherit their look from the `Text` around
        // them, and an empty piece adds no node.
        return text ? <Text key={key}>{text}</Text> : null;
      default:
        // Drops a node of an unhandled type, while the rest of the text still renders.
        return null;
    }
  };
