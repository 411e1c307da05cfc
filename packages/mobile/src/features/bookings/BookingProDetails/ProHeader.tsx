import type { OrderProAccount } from '@tolvik/common/pros/types';
import { Animated, StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';
import { colors } from '@/ui/tokens/colors';
import { Spacer } from '@/ui/tokens/Spacer';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { TrustedProPicture } from '../pro/TrustedProPicture';

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  // Extends behind the round corners of the panel below.
  gradient: { position: 'absolute', width: '100%', height: '110%' },
  picture: { borderWidth: 1, borderColor: colors.ink100 },
  name: { marginTop: 15 },
});

type ProHeaderProps = { pro: OrderProAccount; topSpaces: number; scrollY: Animated.Value };

export const ProHeader = ({ pro, topSpaces, scrollY }: ProHeaderProps) => {
  /** Stretches the gradient while the customer pulls the screen down, so that its edge stays out of sight. */
  const scale = scrollY.interpolate({ inputRange: [-500, 0], outputRange: [20, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.header}>
      <Animated.Image source={images.gradientLoader} style={[styles.gradient, { transform: [{ scale }] }]} />
      <Spacer.Vertical spaces={topSpaces + 4} />
      <TrustedProPicture
        firstName={pro.first_name}
        gender={pro.gender}
        profilePicture={pro.profile_picture}
        size={150}
        badgeIconSize={30}
        style={styles.picture}
      />
      <Title.LG role="heading" centered style={styles.name}>
        {pro.first_name}
      </Title.LG>
      <Text centered>{pro.universe_title}</Text>
      <Spacer.Vertical spaces={10} />
    </View>
  );
};
