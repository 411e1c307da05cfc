/*
 * Draws an image from rich text at a fixed width and makes it pressable if it carries a link. A
 * press goes to `onLinkPress` if there is one, and otherwise opens the resolved URL.
 */
import type { RTImageNode } from '@prismicio/client';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openTextLink } from '@/integrations/browser/openAddress';
import { Press } from '@/ui/buttons/Press';
import { getAltProps } from '../PrismicImage';
import { linkResolver, type RichTextLink } from './HoverableLink';

const DEFAULT_WIDTH = 300;

type ImageViewProps = {
  element: RTImageNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
  onLinkPress?: (link: RichTextLink) => void;
};

/** An image inside rich text, in its original aspect ratio. */
export function ImageView({ element, wrapperStyle, style, onLinkPress }: ImageViewProps) {
  const { url, alt, dimensions } = element;
  const link = element.linkTo as RichTextLink | undefined;
  const styleWidth = StyleSheet.flatten(style)?.width;
  // The height is calculated from this width, so a percentage such as '50%' cannot be used and
  // gives way to the default.
  const width = typeof styleWidth === 'number' ? styleWidth : DEFAULT_WIDTH;
  // An image of 800 by 400 at the default width gets a height of 300 * 400 / 800 = 150.
  const height = (width * dimensions.height) / dimensions.width;
  const press = () => {
    if (!link) return;
    if (onLinkPress) onLinkPress(link);
    else openTextLink(linkResolver(link));
  };
  return (
    <View style={wrapperStyle}>
      <Press disabled={!link} role={link ? 'link' : undefined} onPress={press}>
        <Image source={{ uri: url }} {...getAltProps(alt)} style={[style, { width, height }]} />
      </Press>
    </View>
  );
}
