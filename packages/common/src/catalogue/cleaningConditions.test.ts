import { customer } from '../texts/sets/customer';
import { setI18nConfig, translate, translateUnchecked } from '../texts/translate';
import { cleaningConditions } from './cleaningConditions';

it('has a text for every room and task', () => {
  const notifier = jest.fn();
  setI18nConfig({ translations: customer, locale: 'en', notifier });
  const scope = 'screens.cleaning_prestation_details.categories';
  for (const { room, conditions } of cleaningConditions) {
    translate(scope)(`.${room}.title`);
    for (const condition of conditions) translateUnchecked(`${scope}.${room}.list`, condition);
  }
  expect(notifier).not.toHaveBeenCalled();
});
