import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isSmallDevice } from '@/core/config/device';
import type { SocialProvider } from '@/integrations/social/social';
import { BORDER_RADIUS, BORDER_WIDTH } from '@/ui/buttons/buttonConfig';
import { Press } from '@/ui/buttons/Press';
import { useOnClickThrottled } from '@/ui/buttons/useOnClickThrottled';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('oauth');

type SocialButtonProps = {
  provider: SocialProvider;
  authType?: 'signin' | 'signup';
  isLoading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const ICON_SIZE = 24;
const GAP = 8;

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderWidth: BORDER_WIDTH,
    borderRadius: BORDER_RADIUS,
    borderColor: colors.ink100,
  },
  pressed: { backgroundColor: colors.ink20 },
  icon: { width: ICON_SIZE },
  // The padding balances the icon to centre the label. Small screens have no room for it.
  label: { flex: 1, paddingRight: isSmallDevice() ? 0 : ICON_SIZE + GAP },
});

export function SocialButton({
  provider,
  authType = 'signin',
  isLoading = false,
  onPress,
  style,
}: SocialButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  return (
    <Press
      role="button"
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={throttledPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    >
      <View style={styles.icon}>
        {isLoading ? (
          <ActivityIndicator
            size="small"
            color={colors.ink100}
            accessibilityLabel={t('components.button.loading')}
          />
        ) : (
          <Icon name={provider} size={ICON_SIZE} />
        )}
      </View>
      <Text.MDMedium centered color={isLoading ? colors.transparent : colors.ink100} style={styles.label}>
        {t(`.${authType}`, { provider: t(`.providers.${provider}`) })}
      </Text.MDMedium>
    </Press>
  );
}
