import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { NOOP } from '@/core/config/noop';

type VectorPictureProps = { url: string; size: number };

/** An SVG picture of the marketplace, as decoration. If it can't be loaded, its place stays empty. */
export const VectorPicture = ({ url, size }: VectorPictureProps) => (
  <View style={{ width: size, height: size }}>
    <SvgUri uri={url} width={size} height={size} onError={NOOP} />
  </View>
);
