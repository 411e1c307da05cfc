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
  // Browsers would draw it in its own size.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});

/** Content on a picture that stretches with it. */
export const PictureBackground = ({ source, children, style, testID }: PictureBackgroundProps) => (
  <View style={style} testID={testID}>
    <Image source={source} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);
