import type { BasketState } from '@tolvik/common/basket/basketState';
import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { useIsInSight } from '@/navigation/useIsInSight';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { colors } from '@/ui/tokens/colors';
import { SIGN_UP_TO_BOOK } from '../shared/signUpToBook';
import { ProSearchAnimation } from './ProSearchAnimation';

const t = translate('screens.search_pros');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { paddingHorizontal: 20 },
});

/** Only masseurs are spoken of as men or women. */
const getIntroKey = ({ universe, proGender }: Pick<BasketState, 'universe' | 'proGender'>) =>
  (isMassageReference(universe) && getPreferredGender(proGender)) || 'default';

/** Whoever has no account yet sees that pros are near, before being asked to create one. */
export function SearchPros() {
  const navigation = useMainStackNavigation();
  const basket = useAppSelector((state) => state.basket);
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const isInSight = useIsInSight();

  // On the way back, somebody who has signed in meanwhile has nothing to wait for.
  const isPassedThrough = isInSight && isSignedIn;
  useEffect(() => {
    if (isPassedThrough) navigation.goBack();
  }, [isPassedThrough, navigation]);

  return (
    <View style={styles.screen}>
      <DescriptionHeader
        title={t('.titles.main')}
        text={t(`.intro.${basket.universe}.${getIntroKey(basket)}`)}
      />
      {isInSight && !isSignedIn ? (
        <View style={styles.content}>
          <ProSearchAnimation
            universe={basket.universe}
            onAnimationFinished={() => navigation.replace(SCREENS.SIGNUP_CHOICE, SIGN_UP_TO_BOOK)}
          />
        </View>
      ) : null}
    </View>
  );
}
