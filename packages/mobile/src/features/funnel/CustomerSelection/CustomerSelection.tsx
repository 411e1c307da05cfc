/*
 * Asks whether the booking is for the customer or for a loved one. `useCustomerSelection` holds
 * the answer, the details of the loved one and the condition for going on, while this component
 * maps them to two radio blocks and the button. The first block shows the customer's own details;
 * the second holds the form and, where it applies, a notice about the tax credit.
 */
import { translate } from '@tolvik/common/texts/translate';
import type { UserRecord } from '@tolvik/common/user';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { useIsEligibleForInstantTaxCreditCleaning } from '@/features/membership/shared/taxCredit/useIsEligibleForInstantTaxCredit';
import { Alert } from '@/ui/alerts/Alert';
import { RadioBlock, RadioBlockSeparators } from '@/ui/choices/RadioBlock';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { Text } from '@/ui/typography/Text';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { LovedOneForm } from './LovedOneForm';
import { useCustomerSelection } from './useCustomerSelection';

const t = translate('screens.customer_selection');

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 20 },
  notice: { marginTop: 10 },
  lines: { marginTop: 5, gap: 2 },
});

/**
 * The user is partial, so a field may be missing. Empty parts of the name are removed before
 * joining: an absent salutation with 'A' and 'B' gives 'A B', without a leading space.
 */
type UsualCustomerProps = { isSignedIn: boolean; user: Partial<UserRecord> };

/** The contact details that the pro will get. */
const UsualCustomer = ({ isSignedIn, user }: UsualCustomerProps) =>
  isSignedIn ? (
    <View style={styles.lines}>
      <Text>{[user.salutation, user.first_name, user.last_name].filter(Boolean).join(' ')}</Text>
      {user.phone ? <Text>{user.phone}</Text> : null}
    </View>
  ) : null;

export function CustomerSelection() {
  // Selects the title, so a universe that reaches this step needs its own text under `.titles`.
  const universe = useAppSelector(({ basket }) => basket.universe);
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  // Only adds the notice; the customer can still choose someone else.
  const hasTaxCredit = useIsEligibleForInstantTaxCreditCleaning({ universe });
  // A press on the first block while it is checked goes straight to the recap, as the button does.
  // Coming from the other block, the first press only switches back and a second one continues.
  // The block of the loved one never continues by itself, because its form may still have to be
  // filled in.
  const { user, isForSelf, setIsForSelf, lovedOne, setLovedOne, canContinue, continueToRecap } =
    useCustomerSelection();

  return (
    <PotentialStepWrapper withKeyboard nextDisabled={!canContinue} onNext={continueToRecap}>
      <DescriptionHeader title={t(`.titles.${universe}`)} />
      <View style={styles.content}>
        <RadioBlockSeparators>
          <RadioBlock
            title={t('.my_account')}
            checked={isForSelf}
            onPress={isForSelf ? continueToRecap : () => setIsForSelf(true)}
          >
            <UsualCustomer isSignedIn={isSignedIn} user={user} />
          </RadioBlock>
          <RadioBlock title={t('.other_account')} checked={!isForSelf} onPress={() => setIsForSelf(false)}>
            {hasTaxCredit ? (
              <Alert type="info" content={t('.instant_tax_credit_only_for_self')} style={styles.notice} />
            ) : null}
            <LovedOneForm lovedOne={lovedOne} setLovedOne={setLovedOne} />
          </RadioBlock>
        </RadioBlockSeparators>
      </View>
    </PotentialStepWrapper>
  );
}
