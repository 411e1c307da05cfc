/*
 * Shows an introduction and the search animation to signed-out customers, then moves on to the
 * sign-up choice. Visibility and sign-in state together decide what happens: visible and signed
 * out plays the animation, visible and signed in goes back, and a hidden screen does neither.
 */
import type { BasketState } from '@tolvik/common/basket/basketState';
import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { colors } from '@/ui/tokens/colors';
import { SIGN_UP_TO_BOOK } from '../shared/signUpToBook';
import { ProSearchAnimation } from './ProSearchAnimation';

const t = translate('screens.search_pros');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { paddingHorizontal: 20 },
});

/** Only the texts about massages depend on the gender of the pro. */
const getIntroKey = ({ universe, proGender }: Pick<BasketState, 'universe' | 'proGender'>) =>
  (isMassageReference(universe) && getPreferredGender(proGender)) || 'default';

/** Shows signed-out customers that pros are nearby, before they are asked to sign up. */
export function SearchPros() {
  const navigation = useMainStackNavigation();
  const basket = useAppSelector((state) => state.basket);
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const isScreenVisible = useIsScreenVisible();

  // Skip this screen on the way back if the customer has signed in since.
  const shouldSkip = isScreenVisible && isSignedIn;
  // Navigation is a side effect, so it waits for the effect instead of running during the render.
  useEffect(() => {
    if (shouldSkip) navigation.goBack();
  }, [shouldSkip, navigation]);

  // Hiding the screen unmounts the animation, which stops it before it can navigate, and showing
  // it again starts from zero. `replace` puts the sign-up choice in place of this screen. The
  // intro key is put together at run time, for example `default` after the universe when it isn't
  // about massages, hence `translateUnchecked`.
  return (
    <View style={styles.screen}>
      <DescriptionHeader
        title={t('.titles.main')}
        text={translateUnchecked('screens.search_pros.intro', `${basket.universe}.${getIntroKey(basket)}`)}
      />
      {isScreenVisible && !isSignedIn ? (
        <View style={styles.content}>
          <ProSearchAnimation
            universe={basket.universe}
            onAnimationFinished={() => navigation.replace('SignupChoice', SIGN_UP_TO_BOOK)}
          />
        </View>
      ) : null}
    </View>
  );
}
