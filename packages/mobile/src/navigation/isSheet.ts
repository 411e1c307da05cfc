import type { SheetRouteName } from './featureScreens';

export const SHEETS: Record<SheetRouteName, true> = {
  MembershipPaywall: true,
  CleaningPrestationDetails: true,
  PrestationDetailsModal: true,
};

/** Sheets open beside the main stack, over everything in it. */
export const isSheet = (name: string): name is SheetRouteName => Object.hasOwn(SHEETS, name);
