import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { buildConfig } from '@/data/config/buildConfig';
import { formatQuery } from '@/data/http/url';

/** Where a family describes the nanny it is looking for. The survey knows the request by its name. */
export const getRecurringChildcareZohoUrl = ({ zoho_name }: Pick<PotentialRecord, 'zoho_name'>) =>
  `${buildConfig.NANNY_SURVEY_URL}?${formatQuery({ zoho_name })}`;
