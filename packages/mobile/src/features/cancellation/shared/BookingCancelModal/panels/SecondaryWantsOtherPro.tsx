import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelComment } from './CancelComment';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** Offers another pro for the same booking. */
export const SecondaryWantsOtherPro = ({
  booking,
  choices,
  actions,
}: Pick<PanelProps, 'booking' | 'choices' | 'actions'>) => (
  <>
    <CancelComment choices={choices} />
    {/* The text promises another cleaner: for a haircut or a massage, the button says enough. */}
    {isCleaningReference(booking.universe) ? (
      <Text>{t('.cancel_reasons.wants_other_pro.texts.other')}</Text>
    ) : null}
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
