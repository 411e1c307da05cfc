import { translate } from '../texts/translate';
import type { BasketActivity, ChildrenCount } from './types';

const t = translate('basket.childcare');

const isOther = ({ kind }: BasketActivity) => kind === 'other';

export const getOtherActivityComment = (activities: BasketActivity[]) => activities.find(isOther)?.comment;

/** The activity "other", which the family describes in a comment, comes last. */
export const renderActivities = (activities: BasketActivity[]) =>
  [
    ...activities.filter((activity) => !isOther(activity)).map(({ title }) => title),
    ...activities.filter(isOther).map(({ title, comment }) => t('.other_activity', { title, comment })),
  ].join(' + ');

export const renderChildren = (count: ChildrenCount | 0 | null | undefined) =>
  count ? t(`.children.${count}`) : '';
