import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { fetchFromPrismic } from '@/ui/images/imageUrls';

/** Browsers read `aria-label`, phones read `alt`. On phones, screen readers stop even at an empty `alt`. */
export const getAltProps = (alt?: string | null) => ({ alt: alt || undefined, 'aria-label': alt ?? '' });

export type CmsImage = {
  url?: string | null;
  alt?: string | null;
  dimensions?: { width: number; height: number } | null;
};

type PrismicImageProps = { image: CmsImage; style?: StyleProp<ImageStyle> };

export function PrismicImage({ image: { url, alt, dimensions }, style }: PrismicImageProps) {
  if (!url || !dimensions) return null;
  return (
    <Image
      source={{ uri: fetchFromPrismic({ url, ...dimensions }) }}
      role="img"
      {...getAltProps(alt)}
      style={style}
    />
  );
}
