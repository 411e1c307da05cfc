import { useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { fetchFromCloudImage } from './imageUrls';

export type CloudImageProps = Pick<ImageProps, 'style'> & {
  /** What a screen reader says. */
  alt?: string;
  url?: string | null;
  /** Shown when `url` can't be loaded. */
  fallbackUrl?: string | null;
  /** `cloudimage_token` of the server's configuration. */
  token?: string | null;
  /** The size to download. How large the picture is shown is up to `style`. */
  cloudImageWidth: number;
  cloudImageHeight: number;
};

/** A picture of the marketplace, cropped before it is downloaded. Its place stays empty without an address or a token. */
export const CloudImage = ({
  url: wantedUrl,
  fallbackUrl,
  token,
  cloudImageWidth: width,
  cloudImageHeight: height,
  alt,
  style,
}: CloudImageProps) => {
  const [failedUrl, setFailedUrl] = useState<typeof wantedUrl>();
  const url = fallbackUrl && wantedUrl === failedUrl ? fallbackUrl : wantedUrl;
  return (
    // Browsers read the label, phones the `alt`.
    <Image
      source={url && token ? { uri: fetchFromCloudImage({ url, token, width, height }) } : undefined}
      onError={() => setFailedUrl(wantedUrl)}
      alt={alt}
      aria-label={alt}
      style={style}
    />
  );
};
