import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { NOOP } from '@/core/config/noop';

type VectorPictureProps = {
  url: string;
  size: number;
  /** What a screen reader says. */
  alt: string;
};

/** An SVG picture of the marketplace. If it can't be loaded, its place stays empty. */
export const VectorPicture = ({ url, size, alt }: VectorPictureProps) => (
  <View accessible role="img" aria-label={alt} style={{ width: size, height: size }}>
    <SvgUri uri={url} width={size} height={size} onError={NOOP} />
  </View>
);
