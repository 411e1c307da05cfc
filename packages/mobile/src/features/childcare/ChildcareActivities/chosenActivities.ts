import type { ActivityOffer, BasketActivity } from '@tolvik/common/childcare/types';

/** What the family describes in its own words. */
export const OTHER = 'other';

export const toggleKind = (kinds: string[], kind: string, isTicked: boolean) =>
  isTicked ? [...kinds, kind] : kinds.filter((other) => other !== kind);

/** In the order in which they were ticked. The universe may no longer offer one of them. */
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
