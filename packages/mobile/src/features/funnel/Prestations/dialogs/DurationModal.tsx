import { enabledValues } from '@tolvik/common/catalogue/enabledPrestations';
import type { Prestation } from '@tolvik/common/catalogue/types';
import type { PricesByPrestation } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { Fragment } from 'react';
import { View } from 'react-native';
import { ListItemSeparator } from '@/ui/cards/Separator';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { DurationRow } from './DurationRow';

const t = translate('screens.prestations.duration_modal');

type DurationModalProps = {
  isOpen: boolean;
  onClose: () => void;
  prestation?: Prestation;
  prices: PricesByPrestation;
  onSelectDuration: (reference: string) => void;
  isPrestationSelected: (reference: string) => boolean;
  hasOrWantsMembership: boolean;
};

/** Lets the customer choose one of the durations of a service. */
export function DurationModal(props: DurationModalProps) {
  const { isOpen, onClose, prestation, prices, onSelectDuration, isPrestationSelected } = props;
  if (!prestation) return null;
  return (
    <Modal isOpen={isOpen} title={prestation.title} onClose={onClose}>
      <ModalContent>
        <Text centered>{t('.content_title')}</Text>
      </ModalContent>
      <View role="radiogroup" aria-label={t('.content_title')}>
        {enabledValues(prestation.kinds ?? []).map(({ reference, title }) => (
          <Fragment key={reference}>
            <ListItemSeparator />
            <DurationRow
              title={title}
              price={prices[reference]}
              isSelected={isPrestationSelected(reference)}
              hasOrWantsMembership={props.hasOrWantsMembership}
              onPress={() => onSelectDuration(reference)}
            />
          </Fragment>
        ))}
      </View>
    </Modal>
  );
}
