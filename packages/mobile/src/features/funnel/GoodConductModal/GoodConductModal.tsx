/*
 * Shows the rules in a modal route and runs the callback from the route's params only if the
 * customer confirms. Both ways out go through closeThen, which receives the follow-up action from
 * the button but none from a plain close.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useMainStackRoute } from '@/navigation/hooks';
import { useCloseThen } from '@/navigation/useCloseThen';
import { ModalContent } from '@/ui/modals/ModalContent';
import { RouteModal } from '@/ui/modals/RouteModal';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.categories.man_woman_massage');

const styles = StyleSheet.create({ warning: { marginTop: 10 } });

/** Rules that men have to agree to before a woman massages them. */
export function GoodConductModal() {
  const { params } = useMainStackRoute<'GoodConductModal'>();
  const closeThen = useCloseThen();
  return (
    <RouteModal
      title={t('.title')}
      onClose={() => closeThen()}
      primaryButton={{
        children: t('alerts.default.buttons.next'),
        // The params may be absent. Then the button just closes the modal, as onClose does.
        onPress: () => closeThen(params?.onConfirm),
      }}
    >
      <ModalContent>
        <Text centered>{t('.content')}</Text>
        <Text.MDBold centered style={styles.warning}>
          {t('.warning')}
        </Text.MDBold>
      </ModalContent>
    </RouteModal>
  );
}
