import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useAppSelector } from '@/data/store/store';
import { InstantTaxCreditCard } from '@/features/membership/shared/taxCredit/InstantTaxCreditCard';
import { InstantTaxCreditInfo } from '@/features/membership/shared/taxCredit/InstantTaxCreditInfo';
import { useIsEligibleForInstantTaxCreditChildcare } from '@/features/membership/shared/taxCredit/useIsEligibleForInstantTaxCredit';
import { instantTaxCreditLearnMorePress } from '@/integrations/tracking/events/funnel';
import { useModalObject } from '@/ui/modals/useModalObject';

/**
 * Informs parents about the tax credit. It depends on the age of the children, which a later
 * step asks for: until then, assume that they are old enough.
 */
export function TaxCreditInvitation({ universe }: { universe: UniverseReference }) {
  const info = useModalObject();
  const userPublicId = useAppSelector(({ users }) => users.current.public_id);
  const isOffered = useIsEligibleForInstantTaxCreditChildcare({
    universe,
    isRecurringChildcare: true,
    youngestChildAge: 'more_than_6',
  });
  if (!isOffered) return null;

  const learnMore = () => {
    instantTaxCreditLearnMorePress({
      currentScreen: 'LocationSelection',
      universeReference: universe,
      userPublicId,
    });
    info.open();
  };
  return (
    <>
      <InstantTaxCreditCard openModal={learnMore} />
      <InstantTaxCreditInfo universeReference="childcare" isOpen={info.isOpen} onClose={info.close} />
    </>
  );
}
