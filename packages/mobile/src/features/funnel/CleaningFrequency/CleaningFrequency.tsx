/*
 * Lets the customer choose how often the cleaning takes place. The choices come from the
 * recurrences of the current universe and a feature flag. A press writes the number of weekly
 * sessions to the basket, and the selected card and the Next button are both derived from that
 * number.
 */
import { getFrequencyChoices } from '@tolvik/common/catalogue/recurrences';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useFeature } from '@/data/queries/features';
import { actions } from '@/data/store/actions';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { RecurrenceSelectableCard } from './RecurrenceSelectableCard';

const t = translate('screens.cleaning_frequency');

const styles = StyleSheet.create({ list: { gap: 15, paddingBottom: 10 } });

export function CleaningFrequency() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  // May be missing, in which case `getFrequencyChoices` gets undefined instead of a list.
  const universe = useAppSelector(getCurrentUniverse);
  // Null means that nothing is chosen yet. Next compares with null, so a stored 0 would count as a
  // choice.
  const weeklyRecurrence = useAppSelector(({ basket }) => basket.weekly_recurrence);
  const isOnceAMonthOffered = useFeature('cleaning_once_a_month_frequency');

  // Cards are matched by value and keyed by name. The values have to differ, or two cards would be
  // selected at once.
  return (
    <PotentialStepWrapper
      withScroll={false}
      nextDisabled={weeklyRecurrence === null}
      onNext={() => navigation.navigate('CleaningDuration')}
    >
      <ScreenLayout title={t('.titles.cleaning')}>
        <View role="radiogroup" aria-label={t('.titles.cleaning')} style={styles.list}>
          {getFrequencyChoices(universe?.weekly_recurrences, { isOnceAMonthOffered }).map(
            ({ name, value }) => (
              <RecurrenceSelectableCard
                key={name}
                recurrence={name}
                value={value}
                isSelected={value === weeklyRecurrence}
                onChange={(chosen) =>
                  dispatch(actions.basket.setBasketAttributeValue('weekly_recurrence', chosen))
                }
              />
            ),
          )}
        </View>
      </ScreenLayout>
    </PotentialStepWrapper>
  );
}
