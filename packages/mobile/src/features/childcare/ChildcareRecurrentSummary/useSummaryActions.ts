import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { buildConfig } from '@/core/config/buildConfig';
import { formatQuery } from '@/core/http/url';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { goToRecurringChildcareCalendly } from '@/features/account/shared/websiteLinks';
import { openWebPage } from '@/integrations/browser/openAddress';
import { trackBookMeetingClick, trackLaunchResearchClick } from '@/integrations/tracking/events/childcare';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetPotentialCreationFormAction } from '@/navigation/resets';

/** The survey in which a family describes the nanny it needs. `zoho_name` identifies the request there. */
const getRecurringChildcareZohoUrl = ({ zoho_name }: PotentialRecord) =>
  `${buildConfig.NANNY_SURVEY_URL}?${formatQuery({ zoho_name })}`;

/** What the buttons of the summary do. */
export const useSummaryActions = (potential: PotentialRecord) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const user = useAppSelector(getCurrentUser);
  return {
    user,
    bookRecurringChildcareAppointment: () => {
      trackBookMeetingClick(user);
      if (user?.first_name === undefined) return;
      goToRecurringChildcareCalendly({ ...user, firstName: user.first_name, lastName: user.last_name });
    },
    launchRecurringChildcareResearch: () => {
      trackLaunchResearchClick(user);
      openWebPage(getRecurringChildcareZohoUrl(potential));
    },
    goHome: () => {
      dispatch(actions.basket.reset());
      navigation.dispatch(resetPotentialCreationFormAction);
    },
  };
};
