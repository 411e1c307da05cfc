/*
 * Renders the surcharges with the real English texts and compares what can be read, in order. The
 * cases cover the hourly and the plain format, one or two surcharges, and none.
 */
import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { readTexts } from '@/testing/readTexts';
import { Surcharges } from './Surcharges';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

// With 300 cents the second line appears and the title becomes plural; the `/h` depends on the
// universe alone.
it.each([
  ['cleaning', 0, ['Surcharge', 'Before 8am surcharge', '€10.00/h']],
  ['massage', 0, ['Surcharge', 'Before 8am surcharge', '€10.00']],
  ['massage', 300, ['Surcharges', 'Before 8am surcharge', '€10.00', 'Min. basket surcharge', '€3.00']],
])(
  'lists the surcharges of a %s, with %s cents to reach the minimum price',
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

it('renders nothing when the surcharge is zero', async () => {
  // The amount is left out and defaults to 0, so a reason by itself shows nothing.
  await render(<Surcharges appointmentSurchargeReason="sunday" universeReference="massage" />);
  expect(screen.toJSON()).toBeNull();
});
