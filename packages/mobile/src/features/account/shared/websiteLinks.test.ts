import { getRecurringChildcareCalendlyUrl } from './websiteLinks';

it('prefills the name and the email address, and leaves out a missing phone number', () => {
  const person = { firstName: 'Léa', lastName: 'Le Goff', email: 'lea+b@example.test', phone: null };
  expect(getRecurringChildcareCalendlyUrl(person)).toMatch(
    /garde-d-enfants-tolvik\/\?name=L%C3%A9a%20Le%20Goff&email=lea%2Bb%40example\.test$/,
  );
});
