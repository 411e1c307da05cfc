import type { ComponentProps } from 'react';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { DockedMembershipCard } from './DockedMembershipCard';

type MembershipScreenProps = Omit<ComponentProps<typeof ScreenLayout>, 'ref'>;

/** Layout of the steps in which services are selected, with the card of the club above the basket. */
export function MembershipScreen(props: MembershipScreenProps) {
  const universe = useAppSelector(getCurrentUniverse);
  return (
    <>
      <ScreenLayout {...props} />
      {universe ? <DockedMembershipCard universe={universe} /> : null}
    </>
  );
}
