import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type PictureBackgroundProps = {
  source: ImageSourcePropType;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  // Without a size, browsers show the picture in its original size.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});

/** Shows its children on a picture that is stretched to their size. */
export const PictureBackground = ({ source, children, style, testID }: PictureBackgroundProps) => (
  <View style={style} testID={testID}>
    <Image source={source} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);
