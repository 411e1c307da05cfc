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
  // `auto` replaces the picture's original size. On phones, 100% would leave out the padding of the parent.
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});

/** Shows its children on a picture that is stretched to their size. */
export const PictureBackground = ({ source, children, style, testID }: PictureBackgroundProps) => (
  <View style={style} testID={testID}>
    <Image source={source} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);
