import { getRecurringChildcareZohoUrl } from './nannySurvey';

it('hands over the whole name of the request, whatever is in it', () => {
  expect(getRecurringChildcareZohoUrl({ zoho_name: 'Léa & Tom #2' })).toMatch(
    /\/zs\/nanny\?zoho_name=L%C3%A9a%20%26%20Tom%20%232$/,
  );
});
