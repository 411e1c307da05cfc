import { createTextVariant } from './createTextVariant';

const MD = createTextVariant({ fontSize: 15, lineHeight: 19.5 });

/** The type scale of body texts and button labels. */
export const Text = Object.assign(MD, {
  XXS: createTextVariant({ fontSize: 9, lineHeight: 11.7 }),
  XXSBold: createTextVariant({ fontSize: 9, lineHeight: 11.7, fontWeight: 'bold' }),
  XS: createTextVariant({ fontSize: 11, lineHeight: 14.3 }),
  XSBold: createTextVariant({ fontSize: 11, lineHeight: 14.3, fontWeight: 'bold' }),
  SM: createTextVariant({ fontSize: 13, lineHeight: 16.9 }),
  SMMedium: createTextVariant({ fontSize: 13, lineHeight: 16.9, fontWeight: 'medium' }),
  SMBold: createTextVariant({ fontSize: 13, lineHeight: 16.9, fontWeight: 'bold' }),
  SMBlack: createTextVariant({ fontSize: 13, lineHeight: 16.9, fontWeight: 'black' }),
  MD,
  MDMedium: createTextVariant({ fontSize: 15, lineHeight: 19.5, fontWeight: 'medium' }),
  MDBold: createTextVariant({ fontSize: 15, lineHeight: 19.5, fontWeight: 'bold' }),
  LG: createTextVariant({ fontSize: 18, lineHeight: 23.4 }),
  ButtonSM: createTextVariant({ fontSize: 13, lineHeight: 20, fontWeight: 'semiBold' }),
  ButtonMD: createTextVariant({ fontSize: 15, lineHeight: 20, fontWeight: 'semiBold' }),
  ButtonLG: createTextVariant({ fontSize: 17, lineHeight: 20, fontWeight: 'semiBold' }, 1.5),
});
