/*
 * Plays the search for a pro over a picture of a city. Two independent clocks start on mount: an
 * animated value that fills the bar and a step count that decides which pins show. They share only
 * the durations in `searchSteps`, so these must stay in line. The end of the bar, not the last
 * step, calls `onAnimationFinished`.
 */
import cityPicture from '@tolvik/common/assets/images/pros/search.jpg';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getProGender } from '@tolvik/common/pros/getProGender';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { ProgressBar } from './ProgressBar';
import { ProMarker } from './ProMarker';
import {
  getShownPins,
  PROGRESS_SEGMENTS,
  PROGRESSIVE_SHOW_ANIMATION_INTERVAL,
  PROGRESSIVE_SHOW_STEPS,
} from './searchSteps';

const t = translate('components.pro_search_animation');

/** Animates from 0 to 100 once. Does not call `onFinished` if the screen unmounts before the end. */
const useProgress = (onFinished: () => void) => {
  // The state initializer keeps one `Animated.Value` for the life of the component; a new one on
  // each render would lose the progress.
  const [progress] = useState(() => new Animated.Value(0));
  // Lets the effect call the latest callback without depending on it. As a dependency, a new
  // function from the parent would stop and restart the animation.
  const finish = useEffectEvent(onFinished);

  useEffect(() => {
    const animation = Animated.sequence(
      PROGRESS_SEGMENTS.map((segment) =>
        Animated.timing(progress, {
          ...segment,
          easing: Easing.inOut(Easing.ease),
          // The native driver can't animate the width of the bar.
          useNativeDriver: false,
        }),
      ),
    );
    // `stop()` also runs this callback, but with `finished` false, so the cleanup doesn't trigger
    // `finish`.
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [progress]);

  return progress;
};

/** The number of steps of the search animation so far. */
const useSearchSteps = () => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (count === PROGRESSIVE_SHOW_STEPS.length) return;
    // At count 0 the index is -1 and finds no step, so the initial delay applies. After that, the
    // step just shown sets the wait.
    const interval = PROGRESSIVE_SHOW_STEPS[count - 1]?.interval ?? PROGRESSIVE_SHOW_ANIMATION_INTERVAL;
    const timer = setTimeout(() => setCount(count + 1), interval);
    return () => clearTimeout(timer);
  }, [count]);
  return count;
};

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
  // The eighth and last step comes after about 3667 ms, and the bar is full at 4000 ms, so the
  // last badge has about a third of a second before the end.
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
          // Anything other than 'man' becomes 'woman', so there is always a picture and a name to
          // look up.
          const gender = getProGender(type, universe, proGender) === 'man' ? 'man' : 'woman';
          // The key stays the same from step to step, so a pin that becomes verified keeps its
          // marker mounted.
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
