import { StyleSheet, useWindowDimensions, View, type ViewProps, type ViewStyle } from 'react-native';

const createContainer = (ownStyle: ViewStyle) => {
  // In browsers, inline styles override style sheets: a `marginVertical` here would hide the caller's `marginTop`.
  const { container } = StyleSheet.create({ container: ownStyle });
  return ({ style, ...others }: ViewProps) => <View {...others} style={[container, style]} />;
};

/** Groups the lines of one person, or the surcharges. */
export const CategoryLine = createContainer({ marginBottom: 20 });

const Line = createContainer({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 10,
});

/** A label on the left and its amount on the right. Enlarged, an amount without room beside its label moves below it. */
export const PriceLine = ({ style, ...others }: ViewProps) => {
  const { fontScale } = useWindowDimensions();
  return <Line {...others} style={[fontScale > 1 && { flexWrap: 'wrap' }, style]} />;
};

/** Keeps an amount on the right, also below its label. */
export const AMOUNT_STYLE = { flexShrink: 0, marginLeft: 'auto' } satisfies ViewStyle;

/** The lines from the subtotal to the final price. */
export const Calculation = createContainer({ rowGap: 10 });

export const PrestationsList = createContainer({ paddingTop: 10, paddingLeft: 15 });

/** For lines that start with a bullet. */
export const List = createContainer({ marginLeft: 10 });

export const Day = createContainer({ marginTop: 15 });

/** The hours of a day, side by side. */
export const Slots = createContainer({
  flexDirection: 'row',
  flexWrap: 'wrap',
  marginTop: 5,
  marginLeft: 12,
});

export const Section = createContainer({ marginVertical: 20 });

/** Content that the screen adds below the basket. */
export const BasketChildrenContainer = createContainer({ marginTop: 20 });
