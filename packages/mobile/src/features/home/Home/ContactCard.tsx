import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { intercomShowMessenger } from '@/integrations/messenger/messengerService';
import { trackCustomerBot } from '@/integrations/tracking/events/home';
import { SCREENS } from '@/navigation/screens';
import { HighlightCard } from '@/ui/cards/HighlightCard';

const t = translate('screens.home.contact');

const styles = StyleSheet.create({ card: { marginHorizontal: 20, marginBottom: 40 } });

const openMessenger = async () => {
  if (await intercomShowMessenger()) trackCustomerBot({ screen: SCREENS.HOME });
};

export const ContactCard = () => (
  <HighlightCard
    type="primary"
    iconName="contact-us"
    content={t('.text')}
    accessibilityLabel={t('base.contact_us')}
    onCardPress={openMessenger}
    style={styles.card}
  />
);
