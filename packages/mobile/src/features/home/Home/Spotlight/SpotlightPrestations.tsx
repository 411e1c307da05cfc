import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { getAllSpotlightPrestationsSelector } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { SectionWithScroll } from '@/features/home/Home/SectionWithScroll';
import { SpotlightPrestation } from './SpotlightPrestation';

const t = translate('screens.home.spotlight_prestations');

const styles = StyleSheet.create({ row: { marginBottom: 40 }, withGap: { marginRight: 15 } });

type SpotlightPrestationsProps = { onPrestationPress: (universeRef: UniverseReference) => void };

/** Services that the marketplace recommends at the moment. */
export function SpotlightPrestations({ onPrestationPress }: SpotlightPrestationsProps) {
  const prestations = useAppSelector(getAllSpotlightPrestationsSelector);
  return (
    <SectionWithScroll title={t('.title')} testID="spotlight-prestations-wrapper" style={styles.row}>
      {prestations.map((prestation, index) => (
        <SpotlightPrestation
          key={prestation.reference}
          spotlightPrestation={prestation}
          onPrestationPress={onPrestationPress}
          style={index < prestations.length - 1 && styles.withGap}
        />
      ))}
    </SectionWithScroll>
  );
}
