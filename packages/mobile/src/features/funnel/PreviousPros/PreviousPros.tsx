import { StackActions } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import { isWanted } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/params';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';
import { WithSeparators } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { PreviousPro } from './PreviousPro';
import { isProWanted } from './previousProChoices';
import { SkipChoicesCard } from './SkipChoicesCard';
import { usePreviousPros } from './usePreviousPros';

const t = translate('screens.previous_pros');

const getNextRoute = (universe: UniverseReference): RouteName => {
  if (isChildcareReference(universe)) return 'ChildcareChildSelection';
  return isCleaningReference(universe) ? 'AppointmentCleaningCalendar' : 'AppointmentDay';
};

/** Lets the customer choose previous pros for the booking, or exclude them. */
export function PreviousPros() {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'PreviousPros'>();
  const { prosToShow, proChoices, universe, gender, skipCardPosition, toggle, hide, skip, confirm } =
    usePreviousPros();
  const nextRoute = params?.nextScreen ?? getNextRoute(universe);

  // Without pros to choose from, replace this screen with the next one.
  const hasNoPros = useIsScreenVisible() && prosToShow.length === 0;
  useEffect(() => {
    if (hasNoPros) navigation.dispatch(StackActions.popTo(nextRoute, undefined, { merge: true }));
  }, [hasNoPros, navigation, nextRoute]);

  const rows = prosToShow.map((pro) => (
    <PreviousPro
      key={pro.public_id}
      pro={pro}
      isChecked={isProWanted(proChoices, pro)}
      onChange={toggle}
      onHidePro={hide}
    />
  ));
  const skipCard = (
    <SkipChoicesCard
      key="skip"
      universe={universe}
      proGender={gender}
      onSkip={() => {
        skip();
        goToNextScreen(navigation, nextRoute);
      }}
    />
  );

  return (
    <PotentialStepWrapper
      withScroll={false}
      buttonTitle={t(proChoices.some(isWanted) ? 'base.next' : 'base.skip')}
      onNext={() => {
        confirm();
        goToNextScreen(navigation, nextRoute);
      }}
    >
      <ScreenLayout
        title={t('.titles.main', {
          proJobWithArticle: getFormattedProJobDescription({
            universe,
            proGender: gender,
            withArticle: true,
          }),
        })}
      >
        <WithSeparators>
          {rows.slice(0, skipCardPosition)}
          {skipCard}
          {rows.slice(skipCardPosition)}
        </WithSeparators>
      </ScreenLayout>
    </PotentialStepWrapper>
  );
}
