import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Faq } from '@/ui/cards/Faq';
import { getMembershipQuestions } from './getMembershipQuestions';

const t = translate('modals.membership_paywall.faq');

const styles = StyleSheet.create({ questions: { marginVertical: 30, marginHorizontal: 20 } });

export const MembershipFaq = (offer: Parameters<typeof getMembershipQuestions>[0]) => (
  <Faq title={t('.title')} questions={getMembershipQuestions(offer)} style={styles.questions} />
);
