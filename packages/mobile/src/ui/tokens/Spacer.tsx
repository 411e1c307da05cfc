import { View } from 'react-native';

export const SPACE_UNIT_VALUE = 5;

type SpacerProps = { spaces?: number };

const getLength = (spaces = 0) => spaces * SPACE_UNIT_VALUE || 1;

const HorizontalSpacer = ({ spaces }: SpacerProps) => (
  <View role="presentation" style={{ width: getLength(spaces), height: 1 }} />
);

const VerticalSpacer = ({ spaces }: SpacerProps) => (
  <View role="presentation" style={{ width: 1, height: getLength(spaces) }} />
);

export const Spacer = { Horizontal: HorizontalSpacer, Vertical: VerticalSpacer };
