import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { intercomShowMessenger } from '@/integrations/messenger/messengerService';
import { trackCustomerBot } from '@/integrations/tracking/events/home';
import { HighlightCard } from '@/ui/cards/HighlightCard';

const t = translate('screens.home.contact');

const styles = StyleSheet.create({ card: { marginHorizontal: 20, marginBottom: 40 } });

export function ContactCard() {
  const { email } = useAppSelector((state) => state.users.current);
  const openMessenger = async () => {
    if (await intercomShowMessenger({ email })) trackCustomerBot({ screen: 'Home' });
  };
  return (
    <HighlightCard
      type="primary"
      iconName="contact-us"
      content={t('.text')}
      accessibilityLabel={t('base.contact_us')}
      onCardPress={openMessenger}
      style={styles.card}
    />
  );
}
