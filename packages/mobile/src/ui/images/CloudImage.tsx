import { Image, type ImageProps } from 'react-native';
import { fetchFromCloudImage } from './imageAddresses';

type CloudImageProps = Pick<ImageProps, 'style'> & {
  /** What a screen reader says. */
  alt?: string;
  url: string;
  /** `cloudimage_token` of the server's configuration. */
  token: string;
  /** The size to download. How large the picture is shown is up to `style`. */
  cloudImageWidth: number;
  cloudImageHeight: number;
};

/** A picture of the marketplace, cropped before it is downloaded. */
export const CloudImage = ({
  url,
  token,
  cloudImageWidth: width,
  cloudImageHeight: height,
  alt,
  style,
}: CloudImageProps) => (
  // Browsers read the label, phones the `alt`.
  <Image
    source={{ uri: fetchFromCloudImage({ url, token, width, height }) }}
    alt={alt}
    aria-label={alt}
    style={style}
  />
);
