import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { ErrorTexts } from '@/data/http/ApiError';
import type { FontWeight } from '@/ui/tokens/fonts';
import { StandardText } from '@/ui/typography/StandardText';
import { alertMessageStyle, FONT_SIZE } from './alertStyles';
import { type AlertType, colorsByType } from './alertTypes';
import { getAlertLines } from './getAlertLines';

type TextLook = { fontWeight: FontWeight; fontSize: number; color: string };

/** Screens hand over a failure as it came, whole or its texts alone; or they draw the content themselves. */
export type AlertContent =
  Error | ErrorTexts | string | null | ReactElement | ((look: TextLook) => ReactNode);

/** What a screen draws itself may hold buttons. */
export const isCustomContent = (content?: AlertContent) =>
  isValidElement(content) || typeof content === 'function';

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
