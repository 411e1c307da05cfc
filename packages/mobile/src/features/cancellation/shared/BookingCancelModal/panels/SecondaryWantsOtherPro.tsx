import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelComment } from './CancelComment';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** Offers another pro for the same booking. */
export const SecondaryWantsOtherPro = ({ choices, actions }: Pick<PanelProps, 'choices' | 'actions'>) => (
  <>
    <CancelComment choices={choices} />
    <Text>{t('.cancel_reasons.wants_other_pro.texts.other')}</Text>
    <CancelButton
      actions={actions}
      isLoading={actions.isChangeProLoading}
      onPress={actions.submitChangePro}
      textBelowButton={t('.find_better_profile_text')}
    >
      {t('.change_pro_button')}
    </CancelButton>
    <CancelLink actions={actions} />
  </>
);
