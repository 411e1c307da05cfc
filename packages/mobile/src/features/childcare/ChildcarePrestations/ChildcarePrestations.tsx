import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { PRO_CHILDCARE_INSCRIPTION_LINK } from '@/core/config/links';
import { useFeature } from '@/data/queries/features';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { openWebPage } from '@/integrations/browser/openAddress';
import { TextButton } from '@/ui/buttons/TextButton';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { PrestationCard } from './PrestationCard';
import { RecurringSharedModal } from './RecurringSharedModal';
import { SpotModal } from './SpotModal';
import { useChildcarePrestations } from './useChildcarePrestations';

const t = translate('screens.childcare_prestations');

const styles = StyleSheet.create({
  cards: { padding: 20, gap: 15 },
  forNannies: { alignItems: 'center', gap: 5, paddingHorizontal: 20, paddingVertical: 10 },
});

export function ChildcarePrestations() {
  const { onSelection, onSelectRecurring } = useChildcarePrestations();
  const isSharedCareShown = useFeature('alternate_custody');
  const spotModal = useModalObject();
  const sharedCareModal = useModalObject();

  return (
    <PotentialStepWrapper withBasket={false}>
      <SpotModal isOpen={spotModal.isOpen} close={spotModal.close} onSelection={onSelection} />
      <DescriptionHeader title={t('.titles.main')} />
      <View style={styles.cards}>
        <PrestationCard mode="recurring_childcare" onSelection={onSelectRecurring} />
        <PrestationCard mode="spot_childcare" onSelection={spotModal.open} />
        {isSharedCareShown ? (
          <>
            <RecurringSharedModal isOpen={sharedCareModal.isOpen} onClose={sharedCareModal.close} />
            <PrestationCard mode="recurring_shared_childcare" onSelection={sharedCareModal.open} />
          </>
        ) : null}
      </View>
      <View style={styles.forNannies}>
        <Text.SM centered>{t('.pro_info.text')}</Text.SM>
        <TextButton size="sm" centered onPress={() => openWebPage(PRO_CHILDCARE_INSCRIPTION_LINK)}>
          {t('.pro_info.link')}
        </TextButton>
      </View>
    </PotentialStepWrapper>
  );
}
