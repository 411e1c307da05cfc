import { translate } from '@tolvik/common/texts/translate';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { FadeIn } from './FadeIn';
import { proPictures } from './proPictures';
import type { Pin } from './searchSteps';

const SIZE = 52;
const BADGE_SIZE = 13;

type ProMarkerProps = {
  name: string;
  gender: keyof typeof proPictures;
  type: Pin['type'];
  verified: boolean;
  style?: StyleProp<ViewStyle>;
};

const t = translate('base');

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
