/** The logo as an SVG path: a roof over an open door. Drawn in the header and in the app icons. */
export const LOGO = { size: 100, strokeWidth: 15, path: 'M10 45 50 14 90 45M32 86V66a18 18 0 0 1 36 0v20' };
