import { translate } from '@tolvik/common/texts/translate';
import { AccountQuestion } from '../AccountQuestion';

const t = translate('screens.signup');

export const AlreadyRegistered = ({ onPress }: { onPress: () => void }) => (
  <AccountQuestion question={t('.login_question')} link={t('.login_link')} onPress={onPress} />
);
