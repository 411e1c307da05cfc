/*
 * Turns the rendered page into a tree of flex containers and their contents, with the styles as
 * written, the measured places and the single-line sizes of texts. The work happens inside the
 * page and in a fixed order: places are measured first, then a style sheet with the defaults of
 * phones is added, then the tree is read, and finally the sheet is removed. Measuring after the
 * sheet was added would give places that the browser never showed.
 */
import type { Page } from 'playwright-core';

const SIDES = ['left', 'top', 'right', 'bottom'] as const;

/**
 * The side "left", for example, yields "left", "margin-left", "padding-left" and
 * "border-left-width". `as const` keeps the literal names, which become the keys of `styles`.
 */
const STYLES = [
  ...SIDES,
  ...SIDES.flatMap((side) => [`margin-${side}`, `padding-${side}`, `border-${side}-width`] as const),
  ...(['width', 'height'] as const).flatMap((size) => [size, `min-${size}`, `max-${size}`] as const),
  ...(['align-content', 'align-items', 'align-self', 'justify-content', 'row-gap', 'column-gap'] as const),
  ...(['flex-basis', 'flex-direction', 'flex-grow', 'flex-shrink', 'flex-wrap'] as const),
  ...(['aspect-ratio', 'overflow-x', 'overflow-y', 'position'] as const),
] as const;

export type Size = { width: number; height: number };

export type PageElement = {
  /**
   * The label if there is one, else the whole text inside, including that of descendants.
   */
  name: string;
  /** As written in the style sheets: "50%", "auto". */
  styles: Record<(typeof STYLES)[number], string>;
  /** Relative to the parent. Unknown for icons. */
  box: (Size & { left: number; top: number }) | undefined;
  /** The size of a text on a single line. Views have none. */
  lineSize: Size | undefined;
  /**
   * Empty for everything but flex containers, so a text is a leaf even if it has elements inside.
   */
  children: PageElement[];
};

/** Reads the views of the page with their styles and places. */
export const readElements = (page: Page): Promise<PageElement[]> =>
  page.evaluate((names) => {
    // This code runs in the page and can't reach `STYLES` of the module, which is why the names
    // are passed in.
    const getDisplay = (element: Element) => getComputedStyle(element).display;
    const isView = (element: Element) => getDisplay(element) === 'flex';

    /** Unlike `offsetWidth`, not rounded. Unlike `getBoundingClientRect`, without transforms. */
    const getSize = (element: Element) => {
      // "120.5px" becomes 120.5. An inline element has the width "auto", which becomes NaN.
      const { width, height } = getComputedStyle(element);
      return { width: Number.parseFloat(width), height: Number.parseFloat(height) };
    };

    // `offsetLeft` starts inside the border of the offset parent, and `clientLeft` adds that
    // border: 10 with a border of 2 gives 12. Elements without an offset parent, such as icons or
    // hidden ones, get no box.
    const boxes = new Map(
      [...document.querySelectorAll<HTMLElement>('body *')].map((element) => [
        element,
        element.offsetParent && {
          left: element.offsetLeft + element.offsetParent.clientLeft,
          top: element.offsetTop + element.offsetParent.clientTop,
          ...getSize(element),
        },
      ]),
    );
    // The defaults of phones, where texts don't shrink and tab bars scroll. Styles in a layer never override the app's.
    const defaults = document.createElement('style');
    defaults.textContent = `@layer phone {
      body * { flex-shrink: 0; border: 0 solid }
      :has(> [role=tablist]) { overflow: scroll }
    }`;
    document.head.append(defaults);

    // Takes the text out of its container and lets it grow to its full width, measures it, and
    // puts the inline styles back. The overrides are marked important so that no normal rule of
    // the app limits them. Without the restoring, later measurements would see a changed page.
    const measureLine = (element: HTMLElement) => {
      const { cssText } = element.style;
      for (const [name, value] of [
        ['position', 'absolute'],
        ['width', 'max-content'],
        ['height', 'auto'],
        ['min-width', '0'],
        ['max-width', 'none'],
        ['min-height', '0'],
      ] as const)
        element.style.setProperty(name, value, 'important');
      const size = getSize(element);
      element.style.cssText = cssText;
      return size;
    };

    // An element with `display: contents` has no box of its own, so its children take its place,
    // at any depth.
    const listChildren = (parent: Element): Element[] =>
      [...parent.children].flatMap((child) =>
        getDisplay(child) === 'contents' ? listChildren(child) : [child],
      );
    const isLaidOut = (element: Element) =>
      getDisplay(element) !== 'none' &&
      element.tagName !== 'IMG' &&
      getComputedStyle(element).position !== 'fixed';

    const read = (element: Element): PageElement => {
      // Unlike `getComputedStyle`, this keeps "50%" or "auto" instead of resolving them to pixels.
      const map = element.computedStyleMap();
      return {
        name: element.getAttribute('aria-label') ?? element.textContent ?? '',
        styles: Object.fromEntries(
          names.map((name) => [name, map.get(name)?.toString() ?? '']),
        ) as PageElement['styles'],
        box: boxes.get(element as HTMLElement) ?? undefined,
        lineSize: isView(element) || !(element instanceof HTMLElement) ? undefined : measureLine(element),
        children: isView(element) ? listChildren(element).filter(isLaidOut).map(read) : [],
      };
    };
    // Stops at the first flex container on each path. `read` descends from there, so a nested
    // container isn't listed twice.
    const findRoots = (element: Element): Element[] =>
      isView(element) ? [element] : [...element.children].flatMap(findRoots);
    const roots = findRoots(document.body).map(read);
    defaults.remove();
    return roots;
  }, STYLES);
