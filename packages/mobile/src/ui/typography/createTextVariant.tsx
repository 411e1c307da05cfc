import { StandardText, type StandardTextProps } from './StandardText';

type Fixed = Pick<StandardTextProps, 'fontSize' | 'fontWeight' | 'lineHeight'>;

/** What a variant fixes wins over what its caller asks for, so that the type scale holds everywhere. */
export const createTextVariant = (fixed: Fixed) => (props: StandardTextProps) => (
  <StandardText {...props} {...fixed} />
);
