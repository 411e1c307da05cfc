import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BackButtonParams } from '@/navigation/params';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { HEADER_MAX_TEXT_SCALE } from './headerStyles';

const t = translate('screens.main_container');

type HeaderBackButtonProps = {
  navigation: { goBack: () => void };
  route: { params?: object };
  hasLabel?: boolean;
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 20 },
  icon: { marginRight: 10 },
  pill: { backgroundColor: colors.whiteAlpha60, padding: 10, borderRadius: 30 },
});

export const HeaderBackButton = memo(function HeaderBackButton({
  navigation,
  route,
  hasLabel = false,
}: HeaderBackButtonProps) {
  const { onPrev, hideBackButton = false, screenVariant }: BackButtonParams = route.params ?? {};
  if (hideBackButton) return <View />;

  const isTransparent = screenVariant === 'transparent';
  return (
    <Press
      role="button"
      aria-label={t('.back_title')}
      feedbackMode="reduceOpacity"
      hitSlop={20}
      onPress={onPrev ?? navigation.goBack}
      style={styles.button}
    >
      <View
        style={isTransparent ? styles.pill : styles.icon}
        testID={isTransparent ? 'transparent-button' : undefined}
      >
        <Icon name="back" size={13} />
      </View>
      {hasLabel ? (
        <Text.ButtonSM maxFontSizeMultiplier={HEADER_MAX_TEXT_SCALE}>{t('.back_title')}</Text.ButtonSM>
      ) : null}
    </Press>
  );
});
