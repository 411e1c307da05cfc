/*
 * Draws a CMS image as a square that fills the window width less the margins: a width of 390 gives
 * a side of 350. The size follows the window when it is resized or rotated.
 */
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { fetchFromPrismic } from '@/ui/images/imageUrls';
import { getAltProps } from '../getAltProps';

const SCREEN_MARGINS = 40;

const styles = StyleSheet.create({ picture: { borderRadius: 12, marginVertical: 10 } });

/** A square picture inside an article, as wide as the text. */
export function SquarePicture({ url, alt }: { url: string; alt: string | null }) {
  const { width } = useWindowDimensions();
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
