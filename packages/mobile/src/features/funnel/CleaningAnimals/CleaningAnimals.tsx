/*
 * Asks whether there are pets and keeps the answer in the basket. The cards have no state of their
 * own: a press dispatches `hasPets`, the selector reads it back, and both the selected card and
 * the Next button follow from it. The screen after this one is also derived from the store, so it
 * is known before Next is pressed.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { hasProProfileChoice } from '@/data/store/slices/basket/selectors/proChoices';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { SelectableCard, SelectableCardIcon, SelectableCardText } from '@/ui/choices/SelectableCard';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';

const t = translate('screens.cleaning_animals');

/** Previous pros are only offered for new bookings, and only if the customer has not chosen a pro on a profile page. */
const getStepAfterPets = (state: RootState) => {
  const { users, proAccounts } = state;
  // All four conditions have to hold. A signed-in customer with one previous pro goes to
  // `PreviousPros` for a new booking, but straight to the calendar when changing one.
  const canAskForPreviousPros =
    getBasketMode(state) === 'creation' &&
    users.isSignedIn &&
    proAccounts.previousPros.all.length > 0 &&
    !hasProProfileChoice(state);
  // Returns a plain string, which the selector hook compares by value: other changes in the store
  // don't render the screen again.
  return canAskForPreviousPros ? 'PreviousPros' : 'AppointmentCleaningCalendar';
};

/**
 * `as const` keeps the icon names and text keys as literal types. The array order is the order on
 * screen.
 */
const CHOICES = [
  { hasPets: true, icon: 'pets', text: '.choices.yes' },
  { hasPets: false, icon: 'no-pets', text: '.choices.no' },
] as const;

const styles = StyleSheet.create({ list: { gap: 10, marginBottom: 15 } });

export function CleaningAnimals() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  // `undefined` means no answer yet. `false` is a valid answer, so Next has to compare with
  // `undefined` and not just test for a falsy value.
  const answer = useAppSelector(({ basket }) => basket.hasPets);
  const nextStep = useAppSelector(getStepAfterPets);

  return (
    <PotentialStepWrapper
      withScroll={false}
      nextDisabled={answer === undefined}
      onNext={() => navigation.navigate(nextStep)}
    >
      <ScreenLayout title={t('.title')}>
        <View role="radiogroup" aria-label={t('.title')} style={styles.list}>
          {CHOICES.map(({ hasPets, icon, text }) => (
            <SelectableCard
              key={icon}
              value={hasPets}
              isSelected={hasPets === answer}
              onPress={(chosen) => dispatch(actions.basket.setBasketAttributeValue('hasPets', chosen))}
              hasFullWidth
              accessibilityLabel={t(text)}
              accessibilityRole="radio"
            >
              <SelectableCardIcon name={icon} accessibilityLabel={t('.image_description.has_pets')} />
              <SelectableCardText text={t(text)} />
            </SelectableCard>
          ))}
        </View>
        <Alert type="info" content={t('.alert')} />
      </ScreenLayout>
    </PotentialStepWrapper>
  );
}
