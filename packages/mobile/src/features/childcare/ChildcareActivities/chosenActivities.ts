import type { ActivityOffer, BasketActivity } from '@tolvik/common/childcare/types';

/** The activity that the customer describes in a comment. */
export const OTHER = 'other';

export const toggleKind = (kinds: string[], kind: string, isTicked: boolean) =>
  isTicked ? [...kinds, kind] : kinds.filter((other) => other !== kind);

/** In the order in which they were ticked. The title is empty if an activity is no longer offered. */
export const getChosenActivities = (
  kinds: string[],
  offers: ActivityOffer[],
  comment: string,
): BasketActivity[] =>
  kinds.map((kind) => ({
    kind,
    title: offers.find((offer) => offer.kind === kind)?.title ?? '',
    comment: kind === OTHER ? comment : undefined,
  }));
