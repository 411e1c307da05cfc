import { useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { fetchFromCloudImage } from './imageUrls';

export type CloudImageProps = Pick<ImageProps, 'style'> & {
  /** What a screen reader says. */
  alt?: string;
  url?: string | null;
  /** Shown when `url` can't be loaded. */
  fallbackUrl?: string | null;
  /** The size to download. `style` sets the size on the screen. */
  cloudImageWidth: number;
  cloudImageHeight: number;
};

/** A picture of the marketplace, cropped by the image CDN. Without a URL or a token, its place stays empty. */
export const CloudImage = ({
  url: requestedUrl,
  fallbackUrl,
  cloudImageWidth: width,
  cloudImageHeight: height,
  alt,
  style,
}: CloudImageProps) => {
  const token = useAppSelector(getCurrentConfig)?.cloudimage_token;
  const [failedUrl, setFailedUrl] = useState<typeof requestedUrl>();
  const url = fallbackUrl && requestedUrl === failedUrl ? fallbackUrl : requestedUrl;
  return (
    // Screen readers use `aria-label` in browsers, and `alt` on phones.
    <Image
      source={url && token ? { uri: fetchFromCloudImage({ url, token, width, height }) } : undefined}
      onError={() => setFailedUrl(requestedUrl)}
      // Browsers ignore the name of an element without a role.
      role={alt ? 'img' : undefined}
      alt={alt}
      aria-label={alt}
      style={style}
    />
  );
};
