/*
 * Lets the customer tick the activities offered in the current universe and describe one of their
 * own. The ticks and the comment live in local state that starts from the basket, so leaving the
 * step without going on keeps the basket as it was. Going on turns them into basket activities,
 * stores these and then opens the next screen, which depends on whether the customer is signed in.
 */
import { getOtherActivityComment } from '@tolvik/common/childcare/basketTexts';
import type { ActivityOffer, BasketActivity } from '@tolvik/common/childcare/types';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { useMainStackNavigation } from '@/navigation/hooks';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { ActivityCard } from './ActivityCard';
import { OtherActivityCard } from './OtherActivityCard';

const t = translate('screens.childcare_activities');

/** The activity that the customer describes in a comment. */
const OTHER = 'other';

/**
 * Both cases build a new array, so React sees a changed state. With ['a', 'b'], unticking 'a'
 * gives ['b'], and ticking it again gives ['b', 'a']. Ticking does not look for duplicates, so
 * callers must not tick a kind twice.
 */
const toggleKind = (kinds: string[], kind: string, isTicked: boolean) =>
  isTicked ? [...kinds, kind] : kinds.filter((other) => other !== kind);

/** In the order in which they were ticked. The title is empty if an activity is no longer offered. */
const getChosenActivities = (kinds: string[], offers: ActivityOffer[], comment: string): BasketActivity[] =>
  kinds.map((kind) => ({
    kind,
    title: offers.find((offer) => offer.kind === kind)?.title ?? '',
    comment: kind === OTHER ? comment : undefined,
  }));

/**
 * Shared by the styles and the card width, which must agree for two cards to fit in a row.
 */
const GAP = 16;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, padding: GAP },
});

/** Selects what the nanny should do with the children. */
export function ChildcareActivities() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const activities = useAppSelector(({ basket }) => basket.activities);
  const offers = useAppSelector(getCurrentUniverse)?.childcare_activities ?? [];
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const [kinds, setKinds] = useState(() => activities.map(({ kind }) => kind));
  // Kept when the other activity is unticked, so ticking it again brings the text back.
  const [comment, setComment] = useState(getOtherActivityComment(activities) ?? '');
  const { width } = useWindowDimensions();

  const goOn = () => {
    dispatch(
      actions.basket.setBasketAttributeValue('activities', getChosenActivities(kinds, offers, comment)),
    );
    navigation.navigate(isSignedIn ? 'CustomerSelection' : 'SearchPros');
  };
  // Ticking the other activity requires a comment. Without any ticks the customer can still go on.
  return (
    <PotentialStepWrapper withKeyboard nextDisabled={kinds.includes(OTHER) && !comment} onNext={goOn}>
      <DescriptionHeader title={t('.titles.main')} />
      <View style={styles.cards}>
        {offers.map((activity) => {
          const choice = {
            isTicked: kinds.includes(activity.kind),
            // Starts from the latest ticks rather than those of this render, so two quick changes
            // both count.
            onChange: (isTicked: boolean) =>
              setKinds((ticked) => toggleKind(ticked, activity.kind, isTicked)),
          };
          // The width loses three gaps: one at each edge and one between two cards. A window of
          // 390 gives (390 - 48) / 2 = 171 per card.
          return activity.kind === OTHER ? (
            <OtherActivityCard
              {...choice}
              key={activity.kind}
              title={activity.title}
              comment={comment}
              onComment={setComment}
            />
          ) : (
            <ActivityCard {...choice} key={activity.kind} activity={activity} width={(width - 3 * GAP) / 2} />
          );
        })}
      </View>
    </PotentialStepWrapper>
  );
}
