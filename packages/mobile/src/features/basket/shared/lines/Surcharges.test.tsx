import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { readTexts } from '../../../../../jest/readTexts';
import { Surcharges } from './Surcharges';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it.each([
  ['cleaning', 0, ['Surcharge', 'Before 8am surcharge', '€10.00/h']],
  ['massage', 0, ['Surcharge', 'Before 8am surcharge', '€10.00']],
  ['massage', 300, ['Surcharges', 'Before 8am surcharge', '€10.00', 'Min. basket surcharge', '€3.00']],
])(
  'tells what is added to the price of a %s, with %s cents up to the minimum',
  async (universe, minimum, texts) => {
    await render(
      <Surcharges
        appointmentSurcharge={1000}
        appointmentSurchargeReason="before_8am"
        minPriceSurcharge={minimum}
        universeReference={universe}
      />,
    );
    expect(readTexts()).toEqual(texts);
  },
);

it('has nothing to tell of a surcharge that costs nothing', async () => {
  await render(<Surcharges appointmentSurchargeReason="sunday" universeReference="massage" />);
  expect(screen.toJSON()).toBeNull();
});
