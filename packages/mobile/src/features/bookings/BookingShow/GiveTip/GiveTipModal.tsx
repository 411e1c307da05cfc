import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { isCountryGB } from '@tolvik/common/country';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGiveTip } from '@/data/queries/bookingChanges';
import { isTipValid } from '@/features/basket/shared/wellness/tips';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { TextButton } from '@/ui/buttons/TextButton';
import { Input } from '@/ui/inputs/Input';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { ProPicture } from '../../pro/ProPicture';
import { PredefinedTip } from './PredefinedTip';

const t = translate('screens.booking_infos.give_tip.modal');

/** In euros or pounds, like the amounts that the customer types. */
const PREDEFINED_TIPS = [
  { amount: '3', emoji: '😀' },
  { amount: '5', emoji: '😍' },
  { amount: '10', emoji: '❤️' },
];

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 15 },
  error: { alignSelf: 'stretch' },
  tips: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  field: { width: 120 },
});

type CustomTipProps = { value: string; onChange: (amount: string) => void };

/** Input for a custom amount. The currency symbol comes before a British amount, and after a French one. */
const CustomTip = ({ value, onChange }: CustomTipProps) => (
  <Input
    name="custom-tip"
    keyboardType="number-pad"
    mask="99"
    placeholder="0"
    accessibilityLabel={t('.title')}
    value={value}
    onChangeText={onChange}
    style={styles.field}
    {...(isCountryGB() ? { prefix: '£' } : { suffix: '€' })}
  />
);

type GiveTipModalProps = {
  isOpen: boolean;
  onClose: () => void;
  booking: OrderRecord;
};

export const GiveTipModal = ({ isOpen, onClose, booking }: GiveTipModalProps) => {
  const [amount, setAmount] = useState('');
  const [mode, setMode] = useState<'predefined' | 'custom'>('predefined');
  const { giveTip, isGivingTip, giveTipError } = useGiveTip(onClose);
  const { public_id: orderId, pro } = booking;
  const proName = getProName(booking);

  const toggleMode = () => {
    setAmount('');
    setMode(mode === 'predefined' ? 'custom' : 'predefined');
  };

  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      onClose={onClose}
      primaryButton={{
        children: t('.button', { proName }),
        onPress: () => giveTip({ orderId, amount: Number.parseInt(amount, 10) * 100 }),
        isDisabled: !isTipValid(amount),
        isLoading: isGivingTip,
      }}
    >
      <ModalContent>
        <View style={styles.content}>
          <TopErrorAlert errors={giveTipError} style={styles.error} />
          <ProPicture
            firstName={proName}
            gender={pro?.gender ?? 'man'}
            profilePicture={pro?.profile_picture}
          />
          <Text.MDBold centered>{t('.did_you_enjoy')}</Text.MDBold>
          <Text centered>{t('.no_commission', { proName })}</Text>
          {mode === 'custom' ? (
            <CustomTip value={amount} onChange={setAmount} />
          ) : (
            <View style={styles.tips}>
              {PREDEFINED_TIPS.map(({ amount: value, emoji }) => (
                <PredefinedTip
                  key={value}
                  value={value}
                  emoji={emoji}
                  isSelected={amount === value}
                  setAmount={setAmount}
                />
              ))}
            </View>
          )}
          <TextButton centered onPress={toggleMode}>
            {t(`.toggle.${mode}`)}
          </TextButton>
        </View>
      </ModalContent>
    </Modal>
  );
};
