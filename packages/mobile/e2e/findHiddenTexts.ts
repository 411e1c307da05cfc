import type { Page } from 'playwright-core';

/** Finds prices, chosen values and labels of controls that are cut off or covered, even after scrolling to them. */
export const findHiddenTexts = (page: Page) =>
  page.evaluate(() => {
    const CONTROLS = '[role=button], [role=radio], [role=checkbox], [role=switch], [role=tab], button';
    /** Letters may extend a little beyond the box of their text. */
    const TOLERANCE = 2;

    /** Word by word, because the space at the end of a line may lie outside. */
    const getWordBoxes = (text: Text) =>
      [...text.data.matchAll(/\S+/g)].map(({ 0: word, index }) => {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        return range.getBoundingClientRect();
      });
    /** `scrollIntoView` would also scroll what customers can't scroll. */
    const scrollTo = (element: Element) => {
      for (let view = element.parentElement; view; view = view.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(view);
        const [target, frame] = [element.getBoundingClientRect(), view.getBoundingClientRect()];
        const left = target.left + target.width / 2 - frame.left - frame.width / 2;
        const top = target.top + target.height / 2 - frame.top - frame.height / 2;
        view.scrollBy({
          left: /auto|scroll/.test(overflowX) ? left : 0,
          top: /auto|scroll/.test(overflowY) ? top : 0,
          behavior: 'instant',
        });
      }
    };
    const isCut = (word: DOMRect, parent: Element | null): boolean => {
      if (!parent) return false;
      const { overflowX, overflowY } = getComputedStyle(parent);
      const frame = parent.getBoundingClientRect();
      const isWider = word.left < frame.left - TOLERANCE || word.right > frame.right + TOLERANCE;
      const isHigher = word.top < frame.top - TOLERANCE || word.bottom > frame.bottom + TOLERANCE;
      return (
        (overflowX !== 'visible' && isWider) ||
        (/hidden|clip/.test(overflowY) && isHigher) ||
        isCut(word, parent.parentElement)
      );
    };
    /** Ends in an ellipsis. */
    const isShortened = ({ scrollWidth, clientWidth }: Element) => scrollWidth > clientWidth;
    const isCovered = ({ left, top, width, height }: DOMRect, element: Element) => {
      const front = document.elementFromPoint(left + width / 2, top + height / 2);
      const control = element.closest(CONTROLS) ?? element;
      return front !== null && !control.contains(front) && !front.contains(element);
    };

    const dialog = [...document.querySelectorAll('[role=dialog]')].at(-1);
    const isHidden = (text: Text, element: Element) =>
      getWordBoxes(text).some((word) => isCut(word, element) || isCovered(word, element));

    // The control that opens the picker lies on top of the field and its label.
    const pickers = [...document.querySelectorAll<HTMLInputElement>('input[tabindex="-1"]')];
    const hidden = pickers.flatMap((field) => {
      const label = field.nextElementSibling;
      return [field, label].some((part) => part && isShortened(part))
        ? `${label?.textContent} ${field.value}`
        : [];
    });
    const texts = document.createTreeWalker(dialog ?? document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      const element = text.parentElement;
      if (!element?.checkVisibility({ opacityProperty: true })) continue;
      if (element.closest('[inert], [aria-hidden=true]')) continue;
      if (!text.data.includes('€') && !element.closest(CONTROLS)) continue;
      scrollTo(element);
      if (isHidden(text, element)) hidden.push(text.data);
    }
    return hidden;
  });
