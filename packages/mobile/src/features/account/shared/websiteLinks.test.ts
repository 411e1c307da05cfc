import { getRecurringChildcareCalendlyUrl } from './websiteLinks';

it('fills in who asks for a meeting, and leaves out what is not known', () => {
  const person = { firstName: 'Léa', lastName: 'Le Goff', email: 'lea+b@example.test', phone: null };
  expect(getRecurringChildcareCalendlyUrl(person)).toMatch(
    /garde-d-enfants-tolvik\/\?name=L%C3%A9a%20Le%20Goff&email=lea%2Bb%40example\.test$/,
  );
});
