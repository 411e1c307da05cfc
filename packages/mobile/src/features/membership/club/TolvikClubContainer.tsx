import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';

type TolvikClubContainerProps = {
  /** Padding above the logo. */
  spaceAbove: number;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  header: { paddingHorizontal: 20, paddingBottom: 20 },
  content: { alignItems: 'center' },
});

/** The coloured header of the screens about the club. */
export const TolvikClubContainer = ({ spaceAbove, children }: TolvikClubContainerProps) => (
  <View style={[styles.header, { paddingTop: spaceAbove }]}>
    <View style={StyleSheet.absoluteFill}>
      <Image source={images.clubHeader} resizeMode="cover" style={styles.picture} />
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);
