import { iconSelection } from './iconSelection';

type IconRecord = {
  /** One name, or several joined by ", ". */
  properties: { name: string };
  icon: {
    /** SVG paths, 1024 units high and `width` (by default 1024) units wide. */
    paths: readonly string[];
    /** SVG attributes of the path with the same index, such as a fill. */
    attrs?: readonly Record<string, string | number>[];
    width?: number;
  };
};

type IconSelection = { icons: readonly IconRecord[] };

/** A page with a question mark, shown for unknown names. */
export const UNKNOWN_ICON: IconRecord = {
  properties: { name: 'unknown' },
  icon: {
    width: 512,
    paths: [
      'M320 32H128a48 48 0 0 0-48 48v352a48 48 0 0 0 48 48h256a48 48 0 0 0 48-48V144zm0 45l67 67h-67zM384 448H128a16 16 0 0 1-16-16V80a16 16 0 0 1 16-16h160v112h112v256a16 16 0 0 1-16 16z',
      'M256 208a64 64 0 0 0-64 64h32a32 32 0 1 1 47 28c-19 10-31 27-31 48v4h32v-4c0-8 5-15 14-20a64 64 0 0 0-30-120z',
      'M256 368a24 24 0 1 0 0 48 24 24 0 0 0 0-48zm0 16a8 8 0 1 1 0 16 8 8 0 0 1 0-16z',
    ],
  },
};

const getNames = (icon: IconRecord) => icon.properties.name.split(', ');

export const findIcon = (name: string, selection: IconSelection) =>
  selection.icons.find((icon) => getNames(icon).includes(name)) ?? UNKNOWN_ICON;

export const iconList = () => iconSelection.icons.flatMap((icon) => getNames(icon).slice(0, 1));
