import { logAmplitudeEvent } from '../productAnalytics';

type WithReference = { reference: string };

export const trackSelectedCleaningPrestation = ({ reference }: WithReference) =>
  logAmplitudeEvent({
    eventType: 'CleaningServiceClick',
    screen: 'CleaningPrestations',
    additionalData: { service: reference },
  });

const trackCleaningOptionEvent = (eventType: string, { reference }: WithReference) =>
  logAmplitudeEvent({ eventType, screen: 'CleaningOptions', additionalData: { option: reference } });

export const trackCleaningOptionClick = (option: WithReference) =>
  trackCleaningOptionEvent('CleaningOptionClick', option);

export const trackCleaningOptionInfoClick = (option: WithReference) =>
  trackCleaningOptionEvent('CleaningOptionInfoClick', option);
