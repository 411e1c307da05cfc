import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { images } from '@/ui/images/images';
import { useRelativeWidth } from '@/ui/layout/useRelativeWidth';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { UniverseCard } from './UniverseCard';

const t = translate('screens.home.header_title');

/** The universes that can be booked from the home screen, in the order of their cards. */
const UNIVERSES_BY_COUNTRY: Record<Country, UniverseReference[]> = {
  FR: ['cleaning', 'childcare', 'haircut', 'beauty', 'massage', 'sports_coaching'],
  GB: ['cleaning', 'haircut', 'beauty', 'massage'],
};

/** How far the background picture extends below the header. */
const OVERHANG = 70;
/** Depends on the longest word of the titles: "d'enfants" or "Hairdressing". */
const MIN_WIDTH_FOR_TWO_COLUMNS = { fr: 275, en: 316 };

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, right: 0, bottom: -OVERHANG },
  picture: { width: '100%', height: '100%' },
  title: { marginHorizontal: 20, marginBottom: 15 },
  universes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: 15,
    marginBottom: 40,
  },
  cell: { width: '50%', padding: 5 },
  wideCell: { width: '100%' },
  // Only a minimum, because large font sizes need more height.
  card: { flexGrow: 1, minHeight: 56 },
});

const HeaderTitle = ({ firstname }: { firstname?: string }) => (
  <View style={styles.title}>
    {firstname ? (
      <Text.MD>
        {t('base.hello')} {firstname},
      </Text.MD>
    ) : null}
    <Title.LG role="heading">{t(firstname ? '.signed_in' : '.not_signed_in')}</Title.LG>
  </View>
);

type HomeHeaderProps = { onUniversePress: (universeRef: UniverseReference) => void };

/** A greeting, and a card for each universe that can be booked in the customer's country. */
export function HomeHeader({ onUniversePress }: HomeHeaderProps) {
  const { top } = useSafeAreaInsets();
  const hasOneColumn = useRelativeWidth() < MIN_WIDTH_FOR_TWO_COLUMNS[getI18nLocale()];
  const firstname = useAppSelector((state) => getCurrentUser(state)?.first_name);
  return (
    <View style={{ paddingTop: top + 30 }}>
      <View style={styles.background}>
        <Image source={images.gradientHome} resizeMode="stretch" style={styles.picture} />
      </View>
      <HeaderTitle firstname={firstname} />
      <View style={styles.universes}>
        {UNIVERSES_BY_COUNTRY[getCurrentCountry()].map((universeRef) => (
          <View key={universeRef} style={[styles.cell, hasOneColumn && styles.wideCell]}>
            <UniverseCard universeRef={universeRef} onPress={onUniversePress} style={styles.card} />
          </View>
        ))}
      </View>
    </View>
  );
}
