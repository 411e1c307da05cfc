import type { UniverseReference } from '../catalogue/references';
import type { BookingStage, BookingType, PrestationGroup } from './types';

/** A booking in a list. */
export type BookingPreviewItem = {
  public_id: string;
  type: BookingType;
  universe: UniverseReference;
  stage: BookingStage;
  title: string;
  subtitle: string;
  appointment: string;
  weekly_recurrence?: number | null;
  /** When recurring childcare begins. */
  starts_at?: string | null;
  prestations: PrestationGroup[];
  free_meeting?: boolean;
  pro?: { first_name: string } | null;
};
