import type { Page } from 'playwright-core';
import Yoga, {
  Align,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  type MeasureFunction,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import { type PageElement, readElements, type Size } from './readElements.ts';

/** In points. Browsers round the boxes, and letters are a little wider or narrower. */
const TOLERANCE = 2;

const config = Yoga.Config.create();
// React Native keeps all old faults of its layout engine, so that existing apps don't change.
config.setErrata(Errata.All);
config.setPointScaleFactor(0);

/** For example `FlexStart` for "flex-start", which newer browsers call "flow-start". */
const findValue = <Name extends string, Value>(values: Record<Name, Value>, style: string, usual: Value) => {
  const name = style.replace(/^flow-/, 'flex-').replace(/(^|-)./g, (start) => start.slice(-1).toUpperCase());
  return name in values ? values[name as Name] : usual;
};

const parseLength = (text: string) => {
  const length = Number.parseFloat(text);
  if (Number.isNaN(length)) return undefined;
  return text.endsWith('%') ? (`${length}%` as const) : length;
};

/** The height for another width than in the browser is an estimate. */
const measureText =
  (line: Size, box: Size | undefined): MeasureFunction =>
  (width, mode) => {
    if (mode === Yoga.MEASURE_MODE_UNDEFINED) return line;
    if (box && Math.abs(width - box.width) < 1) return { width, height: box.height };
    const height = line.height * Math.max(1, Math.ceil(line.width / width));
    return { width: mode === Yoga.MEASURE_MODE_EXACTLY ? width : Math.min(width, line.width), height };
  };

const SIDES = [
  ['left', Edge.Left],
  ['top', Edge.Top],
  ['right', Edge.Right],
  ['bottom', Edge.Bottom],
] as const;

const setPlace = (node: Node, styles: PageElement['styles']) => {
  node.setWidth(parseLength(styles.width));
  node.setHeight(parseLength(styles.height));
  node.setMinWidth(parseLength(styles['min-width']));
  node.setMinHeight(parseLength(styles['min-height']));
  node.setMaxWidth(parseLength(styles['max-width']));
  node.setMaxHeight(parseLength(styles['max-height']));
  for (const [side, edge] of SIDES) {
    const margin = styles[`margin-${side}`];
    node.setMargin(edge, margin === 'auto' ? margin : parseLength(margin));
    node.setPosition(edge, parseLength(styles[side]));
  }
  node.setPositionType(styles.position === 'absolute' ? PositionType.Absolute : PositionType.Relative);
  node.setAlignSelf(findValue(Align, styles['align-self'], Align.Auto));
  node.setFlexGrow(Number(styles['flex-grow']));
  node.setFlexShrink(Number(styles['flex-shrink']));
  node.setFlexBasis(parseLength(styles['flex-basis']));
  const [width = Number.NaN, height = 1] = styles['aspect-ratio'].split('/').map(Number);
  node.setAspectRatio(width / height || undefined);
};

const setContent = (node: Node, styles: PageElement['styles']) => {
  for (const [side, edge] of SIDES) {
    node.setPadding(edge, parseLength(styles[`padding-${side}`]));
    node.setBorder(edge, Number.parseFloat(styles[`border-${side}-width`]));
  }
  node.setFlexDirection(findValue(FlexDirection, styles['flex-direction'], FlexDirection.Row));
  node.setFlexWrap(findValue(Wrap, styles['flex-wrap'], Wrap.NoWrap));
  node.setJustifyContent(findValue(Justify, styles['justify-content'], Justify.FlexStart));
  node.setAlignItems(findValue(Align, styles['align-items'], Align.Stretch));
  node.setAlignContent(findValue(Align, styles['align-content'], Align.FlexStart));
  node.setGap(Gutter.Row, parseLength(styles['row-gap']));
  node.setGap(Gutter.Column, parseLength(styles['column-gap']));
  const canScroll = [styles['overflow-x'], styles['overflow-y']].some((value) => /auto|scroll/.test(value));
  node.setOverflow(canScroll ? Overflow.Scroll : Overflow.Visible);
};

const createNode = ({ styles, box, lineSize, children }: PageElement) => {
  const node = Yoga.Node.create(config);
  setPlace(node, styles);
  if (lineSize) node.setMeasureFunc(measureText(lineSize, box));
  else setContent(node, styles);
  for (const [index, child] of children.entries()) node.insertChild(createNode(child), index);
  return node;
};

type Measure = 'left' | 'top' | 'width' | 'height';

/** Only the innermost elements, because these change the others around them. */
const compare = (element: PageElement, node: Node, measures: Measure[]): string[] => {
  const inner = element.children.flatMap((child, index) => compare(child, node.getChild(index), measures));
  const { box, name } = element;
  if (inner.length > 0 || !box) return inner;
  const layout = node.getComputedLayout();
  return measures
    .filter((measure) => Math.abs(layout[measure] - box[measure]) > TOLERANCE)
    .map(
      (measure) =>
        `On phones, the ${measure} of "${name.slice(0, 60)}" is ${Math.round(layout[measure])} instead of ${Math.round(box[measure])}`,
    );
};

/** Lays the page out as phones do, and lists the views and texts that have another size or place there. */
export const findPhoneDifferences = async (page: Page) => {
  const roots = await readElements(page);
  return roots.flatMap((root) => {
    const node = createNode(root);
    node.calculateLayout(root.box?.width, root.box?.height);
    const resized = compare(root, node, ['width', 'height']);
    const differences = resized.length > 0 ? resized : compare(root, node, ['left', 'top']);
    node.freeRecursive();
    return differences;
  });
};
