import type { ProAccount } from '@tolvik/common/pros/types';
import { getNextAvailabilityFromDate } from '@tolvik/common/slots/dayLabels';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { ProCloudImage } from '@/ui/images/ProCloudImage';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('components.previous_pro');

const PICTURE_SIZE = 80;

type PreviousProProps = {
  pro: ProAccount;
  isChecked: boolean;
  onChange: (pro: ProAccount) => void;
  onHidePro: (pro: ProAccount) => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 20 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 8 },
  texts: { flex: 1, gap: 5, alignItems: 'flex-start' },
  description: { gap: 5 },
});

export const PreviousPro = memo(function PreviousPro({
  pro,
  isChecked,
  onChange,
  onHidePro,
}: PreviousProProps) {
  const { first_name: firstName, next_available_day } = pro;
  const removal = useModalObject();
  const remove = () => {
    onHidePro(pro);
    removal.close();
  };
  return (
    <View role="group" aria-label={firstName} style={styles.row}>
      <ProCloudImage
        pro={pro}
        cloudImageWidth={PICTURE_SIZE}
        cloudImageHeight={PICTURE_SIZE}
        alt={t('.pro_picture', { firstName })}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View accessible style={styles.description}>
          <Title.SM>{firstName}</Title.SM>
          <Text.SM>{getNextAvailabilityFromDate(next_available_day)}</Text.SM>
        </View>
        <TextButton size="sm" onPress={() => removal.open()}>
          {t('.remove_pro')}
        </TextButton>
      </View>
      <Checkbox checked={isChecked} label={firstName} onPress={() => onChange(pro)} />
      <Modal
        isOpen={removal.isOpen}
        onClose={removal.close}
        title={t('.remove_pro_modal.title', { firstName })}
        secondaryButton={{ children: t('base.cancel'), onPress: removal.close }}
        primaryButton={{ children: t('.remove_pro_modal.remove_button'), onPress: remove }}
      >
        <ModalContent>
          <Text centered>{t('.remove_pro_modal.content')}</Text>
        </ModalContent>
      </Modal>
    </View>
  );
});
