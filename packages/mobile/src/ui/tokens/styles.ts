import { Dimensions, StyleSheet } from 'react-native';

export const spaces = { padding: 15 };
export const borderRadius = 4;

/** The opacity of a control while it is pressed. */
export const activeOpacity = 0.9;

/** The size of the window when the app started. Not updated when the phone is rotated. */
export const dimensions = Dimensions.get('window');

export const BASKET_PREVIEW_HEIGHT = 46;
export const BASKET_PREVIEW_HANDLE_HEIGHT = 14;
export const BASKET_PREVIEW_MIN_BOTTOM_MARGIN = 10;

export const cs = StyleSheet.create({ container: { flex: 1 } });
