import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { FontWeight } from '@/ui/tokens/fonts';
import { StandardText } from '@/ui/typography/StandardText';
import { type AlertType, alertMessageStyle, colorsByType, FONT_SIZE } from './alertStyles';
import { getAlertLines } from './getAlertLines';

type TextStyleProps = { fontWeight: FontWeight; fontSize: number; color: string };

/** An error, its texts, a message, or an element that the screen renders itself. */
export type AlertContent =
  Error | ErrorTexts | string | null | ReactElement | ((textProps: TextStyleProps) => ReactNode);

/** Custom content may contain buttons. */
export const isCustomContent = (content?: AlertContent) =>
  isValidElement(content) || typeof content === 'function';

type ContentAlertProps = { type: AlertType; content?: AlertContent; centered?: boolean };

export function ContentAlert({ type, content, centered = false }: ContentAlertProps) {
  const textProps: TextStyleProps = { fontWeight: 'regular', fontSize: FONT_SIZE, color: colorsByType[type] };
  if (isValidElement(content)) return content;
  if (typeof content === 'function') return content(textProps);

  const lines = getAlertLines(content);
  if (lines.length > 1) {
    return lines.map((line) => (
      <StandardText key={line} {...textProps} centered={centered} style={alertMessageStyle}>
        {line}
      </StandardText>
    ));
  }
  return (
    <StandardText {...textProps} centered={centered}>
      {lines[0]}
    </StandardText>
  );
}
