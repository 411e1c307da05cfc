/*
 * Puts a badge over the bottom right corner of a ProPicture, and passes the remaining props
 * through to it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { ProPicture } from './ProPicture';

/**
 * Here the size is required, although ProPicture has a default, because the corner radius is half
 * of it: a size of 80 gives a radius of 40, and so a circle.
 */
type TrustedProPictureProps = ComponentProps<typeof ProPicture> & { size: number; badgeIconSize?: number };

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: 6,
    borderRadius: 30,
    backgroundColor: colors.success100,
  },
});

/** A round picture with a shield, for a pro whom Tolvik has vetted. */
export const TrustedProPicture = ({ badgeIconSize = 16, style, ...picture }: TrustedProPictureProps) => (
  <View>
    <ProPicture {...picture} style={[{ borderRadius: picture.size / 2 }, style]} />
    <View style={styles.badge}>
      <Icon name="shield" size={badgeIconSize} color={colors.white100} />
    </View>
  </View>
);
