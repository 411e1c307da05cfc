/*
 * Draws a pro as a round picture with a pointer below it and, once verified, a small badge. The
 * marker and the badge each have their own fade, which starts when they mount, so the badge fades
 * in when `verified` turns true and the picture doesn't fade again.
 */
import man1 from '@tolvik/common/assets/images/pros/man-1.png';
import man2 from '@tolvik/common/assets/images/pros/man-2.png';
import man3 from '@tolvik/common/assets/images/pros/man-3.png';
import man4 from '@tolvik/common/assets/images/pros/man-4.png';
import woman1 from '@tolvik/common/assets/images/pros/woman-1.png';
import woman2 from '@tolvik/common/assets/images/pros/woman-2.png';
import woman3 from '@tolvik/common/assets/images/pros/woman-3.png';
import woman4 from '@tolvik/common/assets/images/pros/woman-4.png';
import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { Animated, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import type { Pin } from './searchSteps';

const t = translate('base');

/**
 * Looked up by gender, then by the `type` of a pin. A new pin type needs a picture under both
 * genders, or the lookup no longer compiles.
 */
const proPictures = {
  man: { 1: man1, 2: man2, 3: man3, 4: man4 },
  woman: { 1: woman1, 2: woman2, 3: woman3, 4: woman4 },
};

const FADE_IN_DURATION = 500;

const FadeIn = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const opacity = useTimingAnimation(1, { from: 0, duration: FADE_IN_DURATION });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};

const SIZE = 52;
const BADGE_SIZE = 13;

type ProMarkerProps = {
  /**
   * Not drawn as text: it is the picture's label for screen readers.
   */
  name: string;
  gender: keyof typeof proPictures;
  type: Pin['type'];
  verified: boolean;
  /**
   * Applied after the marker's own size, so the caller can position the marker.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * The pointer is an empty view whose borders form a triangle, 30 wide and 20 high. With `bottom:
 * -12` it sticks out 12 below the marker, and its other 8 lie behind the picture, which is drawn
 * later. Half the size as radius makes a circle: 26 for the picture, 6.5 for the disc.
 */
const styles = StyleSheet.create({
  marker: { width: SIZE, height: SIZE },
  pointer: {
    position: 'absolute',
    left: 10,
    bottom: -12,
    borderTopWidth: 20,
    borderTopColor: colors.white100,
    borderLeftWidth: 15,
    borderLeftColor: colors.transparent,
    borderRightWidth: 15,
    borderRightColor: colors.transparent,
  },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: colors.white100,
  },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  disc: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.success100,
  },
});

/** A pro on the map. */
export const ProMarker = ({ name, gender, type, verified, style }: ProMarkerProps) => (
  <FadeIn style={[styles.marker, style]}>
    <View style={styles.pointer} />
    <Image
      source={proPictures[gender][type]}
      role="img"
      alt={name}
      aria-label={name}
      style={styles.picture}
    />
    {verified ? (
      <FadeIn style={styles.badge}>
        <View style={styles.disc}>
          <Icon name="yes" size={6} color={colors.white100} label={t('.verified')} />
        </View>
      </FadeIn>
    ) : null}
  </FadeIn>
);
