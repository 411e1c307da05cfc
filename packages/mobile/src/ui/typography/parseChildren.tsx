import { parseText } from '@tolvik/common/format/text';
import { Children, type ReactNode } from 'react';
import { addNonBreakingSpaces } from './addNonBreakingSpaces';

type TextRun = { content: ReactNode; bold: boolean };

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/** Bold text may start in one child and end in a later one, with links or values in between. */
export const parseChildren = (children: ReactNode): TextRun[] => {
  let isBold = false;
  return Children.toArray(children).flatMap((child): TextRun[] => {
    if (!isText(child)) return [{ content: child, bold: false }];
    const text = isBold ? `**${child}` : `${child}`;
    isBold = text.split('**').length % 2 === 0;
    return parseText(text).map((run) => ({ content: addNonBreakingSpaces(run.text), bold: run.bold }));
  });
};
