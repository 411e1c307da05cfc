/*
 * Maps rich text nodes to the typography components of the app. `PrismicRichText` builds the map
 * for the wanted alignment and hands it to `RichText`, whose serializer renders the innermost
 * nodes first, so a renderer receives `children` that are already rendered. List items therefore
 * pass through two renderers: their own, and then that of their group, which lays out the list.
 * Types missing from the map, such as 'heading6', fall back to the defaults in
 * `serializerWithStyle`.
 */
import type { RTImageNode, RTLinkNode } from '@prismicio/client';
import type { ComponentType } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { openTextLink } from '@/integrations/browser/openAddress';
import { ListItem } from '@/ui/cards/ListItem';
import { fetchFromPrismic } from '@/ui/images/imageUrls';
import { fontMaker } from '@/ui/tokens/fonts';
import type { StandardTextProps } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getAltProps } from '../PrismicImage';
import { HoverableLink, type RichTextLink } from './HoverableLink';
import { RichText, type RichTextValue } from './RichText';
import { mapItems, type NodeRenderer, type Serializers } from './serializerWithStyle';

const styles = StyleSheet.create({
  paragraph: { marginVertical: 10 },
  item: { margin: 10 },
  picture: { borderRadius: 12, marginVertical: 10 },
  link: { ...fontMaker({ family: 'WorkSans', weight: 'medium' }), fontSize: 15 },
});

/**
 * Equals the horizontal padding of 20 on each side of the article in `NewsfeedArticle`, so the two
 * must change together.
 */
const SCREEN_MARGINS = 40;

/** A square picture inside an article, as wide as the text. */
function SquarePicture({ url, alt }: { url: string; alt: string | null }) {
  const { width } = useWindowDimensions();
  // On a screen 390 wide, the picture is drawn 350 wide, while the image is requested at the full
  // 390.
  const side = width - SCREEN_MARGINS;
  return (
    <Image
      source={{ uri: fetchFromPrismic({ url, width, height: width }) }}
      role="img"
      {...getAltProps(alt)}
      style={[styles.picture, { width: side, height: side }]}
    />
  );
}

/**
 * Returns a renderer for one heading level, so that the levels differ only in the component passed
 * in.
 */
const heading =
  (Heading: ComponentType<StandardTextProps>, centered: boolean): NodeRenderer =>
  (_type, _element, _text, children, key) => (
    <Heading key={key} role="heading" centered={centered}>
      {children}
    </Heading>
  );

/**
 * Serves both kinds of list, because the number of an ordered item is added later by its group,
 * which knows the position.
 */
const item: NodeRenderer = (_type, _element, _text, children, key) => (
  <Text.MD key={key} style={styles.item}>
    {children}
  </Text.MD>
);

/** Renders rich text with the text styles of the app. */
const getSerializers = (centered: boolean): Serializers => ({
  heading1: heading(Title.XXL, centered),
  heading2: heading(Title.XL, centered),
  heading3: heading(Title.LG, centered),
  heading4: heading(Title.MD, centered),
  heading5: heading(Title.SM, centered),
  paragraph: (_type, _element, _text, children, key) => (
    <Text.MD key={key} centered={centered} style={styles.paragraph}>
      {children}
    </Text.MD>
  ),
  'list-item': item,
  'o-list-item': item,
  'group-list-item': (_type, _element, _text, children, key) => (
    <View key={key}>
      {mapItems(children, key, (content, _, itemKey) => (
        <ListItem key={itemKey} style={styles.item}>
          <Text.MD>{content}</Text.MD>
        </ListItem>
      ))}
    </View>
  ),
  'group-o-list-item': (_type, _element, _text, children, key) => (
    <View key={key}>
      {mapItems(children, key, (content, index, itemKey) => (
        <View key={itemKey} style={styles.item}>
          <Text.MD>
            {`${index + 1}. `}
            {content}
          </Text.MD>
        </View>
      ))}
    </View>
  ),
  strong: (_type, _element, _text, children, key) => <Text.MDBold key={key}>{children}</Text.MDBold>,
  hyperlink: (_type, element, text, children, key) => {
    // Either `data` or its URL can be missing. The words then stay in the text but cannot be
    // pressed.
    const address = ((element as RTLinkNode).data as RichTextLink | undefined)?.url;
    if (!address) return <Text.MD key={key}>{children}</Text.MD>;
    return (
      <HoverableLink key={key} outerStyle={styles.link} linkProps={{ onPress: () => openTextLink(address) }}>
        {text}
      </HoverableLink>
    );
  },
  // The whole node is spread, but `SquarePicture` reads only `url` and `alt`, so the original
  // dimensions have no effect.
  image: (_type, element, _text, _children, key) => <SquarePicture key={key} {...(element as RTImageNode)} />,
});

type PrismicRichTextProps = {
  richText: RichTextValue;
  /** Centres headings and paragraphs, but not lists. */
  centered?: boolean;
};

/** Must not be inside a `Text`, which would render all its paragraphs in one line. */
export const PrismicRichText = ({ richText, centered = false }: PrismicRichTextProps) => (
  <RichText richText={richText} serializers={getSerializers(centered)} />
);
