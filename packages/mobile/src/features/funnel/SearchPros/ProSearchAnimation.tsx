import cityPicture from '@tolvik/common/assets/images/pros/search.jpg';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getProGender } from '@tolvik/common/pros/getProGender';
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { ProgressBar } from './ProgressBar';
import { ProMarker } from './ProMarker';
import { getShownPins } from './searchSteps';
import { useProgress } from './useProgress';
import { useSearchSteps } from './useSearchSteps';

const t = translate('components.pro_search_animation');

type ProSearchAnimationProps = { universe: UniverseReference; onAnimationFinished: () => void };

const styles = StyleSheet.create({
  bar: { margin: 2, marginTop: 8, marginBottom: 4 },
  city: { width: 245, height: 137, alignSelf: 'center', marginTop: 52 },
  picture: { width: '100%', height: '100%', borderRadius: 12 },
  pin: { position: 'absolute' },
});

/** Four pros appear and are verified, one after the other, while the progress bar fills. */
export function ProSearchAnimation({ universe, onAnimationFinished }: ProSearchAnimationProps) {
  const proGender = useAppSelector(({ basket }) => basket.proGender);
  const progress = useProgress(onAnimationFinished);
  const stepCount = useSearchSteps();
  return (
    <View>
      <ProgressBar
        value={progress}
        threshold={100}
        label={t('screens.search_pros.titles.main')}
        style={styles.bar}
      />
      <View style={styles.city}>
        <Image
          source={cityPicture}
          role="img"
          alt={t('.city_alt')}
          aria-label={t('.city_alt')}
          style={styles.picture}
        />
        {getShownPins(stepCount).map(({ type, top, left, verified }) => {
          const gender = getProGender(type, universe, proGender) === 'man' ? 'man' : 'woman';
          return (
            <ProMarker
              key={type}
              type={type}
              gender={gender}
              name={t(`.pros.${gender}_${type}`)}
              verified={verified}
              style={[styles.pin, { top, left }]}
            />
          );
        })}
      </View>
    </View>
  );
}
