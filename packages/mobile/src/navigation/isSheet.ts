import type { SheetRouteName } from './featureScreens';

export const SHEETS: Record<SheetRouteName, true> = {
  MembershipPaywall: true,
  CleaningPrestationDetails: true,
  PrestationDetailsModal: true,
};

/** Sheets are siblings of the main stack, and cover it. */
export const isSheet = (name: string): name is SheetRouteName => Object.hasOwn(SHEETS, name);
