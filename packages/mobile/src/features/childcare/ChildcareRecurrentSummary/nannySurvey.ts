import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { buildConfig } from '@/core/config/buildConfig';
import { formatQuery } from '@/core/http/url';

/** The survey in which a family describes the nanny it needs. `zoho_name` identifies the request there. */
export const getRecurringChildcareZohoUrl = ({ zoho_name }: Pick<PotentialRecord, 'zoho_name'>) =>
  `${buildConfig.NANNY_SURVEY_URL}?${formatQuery({ zoho_name })}`;
