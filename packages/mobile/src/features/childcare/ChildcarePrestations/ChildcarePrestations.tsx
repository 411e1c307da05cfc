/*
 * Lets the customer pick a kind of childcare and acts on the pick. The recurring card calls
 * `onSelection` directly, while the spot card first opens `SpotModal`, whose day or night answer
 * then reaches the same callback. That callback stores the choice in the basket and then
 * navigates. The shared care card just opens a notice, so it changes neither the basket nor the
 * current screen.
 */
import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRO_CHILDCARE_INSCRIPTION_LINK } from '@/core/config/links';
import { useFeature } from '@/data/queries/features';
import { useAppDispatch } from '@/data/store/store';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { type Care, chooseCare } from './chooseCare';
import { PrestationCard } from './PrestationCard';
import { SpotModal } from './SpotModal';

/**
 * Keys with a leading dot are relative to this prefix, while full keys such as `base.back` are
 * not.
 */
const t = translate('screens.childcare_prestations');

/** The next screen depends on the kind of childcare. */
const useChildcarePrestations = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();

  // Memoised, so the callback keeps its identity as long as `dispatch` and `navigation` do.
  const onSelection = useCallback(
    (care: Care) => {
      // Dispatched before navigating, so the basket already holds the new care when the next
      // screen opens.
      dispatch(chooseCare(care));
      // Day and night care share the spot screen; only recurring care leads to the weekly
      // schedules.
      navigation.navigate(
        care === RECURRING_CHILDCARE ? 'ChildcareRecurrentAppointmentSchedules' : 'ChildcareSpotAppointment',
      );
    },
    [dispatch, navigation],
  );
  // Fills in the care, since a card calls its `onSelection` without an argument.
  const onSelectRecurring = useCallback(() => onSelection(RECURRING_CHILDCARE), [onSelection]);
  return { onSelection, onSelectRecurring };
};

type RecurringSharedModalProps = { isOpen: boolean; onClose: () => void };

/**
 * Purely informative: closing it selects no care.
 */
const RecurringSharedModal = ({ isOpen, onClose }: RecurringSharedModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.recurring_shared_modal.title')}
    texts={[t('.recurring_shared_modal.content')]}
    button={t('base.back')}
  />
);

const styles = StyleSheet.create({
  cards: { padding: 20, gap: 15 },
  forNannies: { alignItems: 'center', gap: 5, paddingHorizontal: 20, paddingVertical: 10 },
});

export function ChildcarePrestations() {
  const { onSelection, onSelectRecurring } = useChildcarePrestations();
  // Decides on the shared care card and its notice together, so neither is mounted without the
  // other.
  const isSharedCareShown = useFeature('alternate_custody');
  // Each modal has its own state, so opening one leaves the other closed.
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
