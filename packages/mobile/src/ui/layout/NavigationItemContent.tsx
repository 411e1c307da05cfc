import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type NavigationItemContentProps = { children?: ReactNode; isNew?: boolean; hasSmallIconGap?: boolean };

const t = translate('base');

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  column: { flexShrink: 1, alignItems: 'flex-start', marginLeft: 15 },
  nearIcon: { marginLeft: 10 },
  sticker: {
    paddingVertical: 1,
    paddingHorizontal: 4,
    backgroundColor: colors.info100,
    zIndex: 1,
    elevation: 1,
    transform: [{ rotate: '-6deg' }],
  },
});

/** The title and the subtitle of a row. */
export const NavigationItemContent = ({
  children,
  isNew = false,
  hasSmallIconGap = false,
}: NavigationItemContentProps) => (
  <View style={styles.row}>
    <View style={[styles.column, hasSmallIconGap && styles.nearIcon]}>{children}</View>
    {isNew ? (
      <View style={styles.sticker}>
        <Text.XSBold color={colors.white100}>{t('.new')}</Text.XSBold>
      </View>
    ) : null}
  </View>
);
