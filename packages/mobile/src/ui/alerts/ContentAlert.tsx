import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { FontWeight } from '@/ui/tokens/fonts';
import { StandardText } from '@/ui/typography/StandardText';
import { alertMessageStyle, FONT_SIZE } from './alertStyles';
import { type AlertType, colorsByType } from './alertTypes';
import { getAlertLines } from './getAlertLines';

type TextLook = { fontWeight: FontWeight; fontSize: number; color: string };

/** Screens hand over whatever went wrong as it came: an error, its texts, or a text of their own. */
export type AlertContent = ReactElement | ((look: TextLook) => ReactNode) | unknown;

type ContentAlertProps = { type: AlertType; content?: AlertContent; centered?: boolean };

export function ContentAlert({ type, content, centered = false }: ContentAlertProps) {
  const look: TextLook = { fontWeight: 'regular', fontSize: FONT_SIZE, color: colorsByType[type] };
  if (isValidElement(content)) return content;
  if (typeof content === 'function') return content(look);

  const lines = getAlertLines(content);
  if (lines.length > 1) {
    return lines.map((line) => (
      <StandardText key={line} {...look} centered={centered} style={alertMessageStyle}>
        {line}
      </StandardText>
    ));
  }
  return (
    <StandardText {...look} centered={centered}>
      {lines[0]}
    </StandardText>
  );
}
