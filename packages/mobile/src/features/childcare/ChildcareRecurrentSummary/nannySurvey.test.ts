import { getRecurringChildcareZohoUrl } from './nannySurvey';

it('escapes special characters in the name of the request', () => {
  expect(getRecurringChildcareZohoUrl({ zoho_name: 'Léa & Tom #2' })).toMatch(
    /\/zs\/nanny\?zoho_name=L%C3%A9a%20%26%20Tom%20%232$/,
  );
});
