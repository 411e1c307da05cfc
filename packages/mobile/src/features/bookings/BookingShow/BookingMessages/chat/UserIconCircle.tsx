import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { CloudImage } from '@/ui/images/CloudImage';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('components.user_icon_circle');

type UserIconCircleProps = {
  firstName: string;
  size: number;
  picture?: string | null;
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  framed: { borderWidth: 1, borderColor: colors.primary100 },
  plain: { backgroundColor: colors.pink100 },
});

/** A profile picture. The fallback is the first letter of the name. */
export const UserIconCircle = memo(function UserIconCircle({
  firstName,
  size,
  picture,
}: UserIconCircleProps) {
  const token = useAppSelector(getCurrentConfig)?.cloudimage_token;
  const hasPicture = Boolean(picture && token);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.circle, circle, hasPicture ? styles.framed : styles.plain]}>
      {hasPicture ? (
        <CloudImage
          url={picture ?? ''}
          cloudImageWidth={size}
          cloudImageHeight={size}
          alt={t('.profile_picture')}
          style={circle}
        />
      ) : (
        <Text.MDBold adjustsFontSizeToFit numberOfLines={1}>
          {firstName.slice(0, 1)}
        </Text.MDBold>
      )}
    </View>
  );
});
