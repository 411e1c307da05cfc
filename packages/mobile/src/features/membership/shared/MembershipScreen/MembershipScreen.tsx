import type { ComponentProps } from 'react';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';

type MembershipScreenProps = Omit<ComponentProps<typeof ScreenLayout>, 'ref'>;

/** The frame of the steps where the customer sees what the club would save them. */
export const MembershipScreen = (props: MembershipScreenProps) => <ScreenLayout {...props} />;
