import type { FeatureScreens } from '@/navigation/featureScreens';
import { InstantTaxCreditWebview } from './InstantTaxCreditWebview/InstantTaxCreditWebview';
import { MembershipManagement } from './MembershipManagement/MembershipManagement';
import { MembershipPaywall } from './MembershipPaywall/MembershipPaywall';

export const membershipScreens = {
  InstantTaxCreditWebview: () => InstantTaxCreditWebview,
  MembershipManagement: () => MembershipManagement,
  MembershipPaywall: () => MembershipPaywall,
} satisfies FeatureScreens;
