import { translate } from '@tolvik/common/texts/translate';
import { NpsModal } from './NpsModal';
import { ThankYouPicture } from './ThankYouPicture';

const t = translate('screens.home.nps');

export const Survey = () => (
  <NpsModal
    surveyTitle={t('.opening.title')}
    commentTitle={t('.feedback.title')}
    endingTitle={t('.ending_title')}
    placeholder={t('.feedback.placeholder')}
    leftText={t('.opening.left_text')}
    rightText={t('.opening.right_text')}
    icon={<ThankYouPicture />}
  />
);
