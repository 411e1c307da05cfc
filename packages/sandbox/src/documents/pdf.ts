/*
 * Writes a small PDF by hand and returns it as a file response. The text becomes a content stream,
 * the objects are written one after another, and their positions are collected for the table at
 * the end. This relies on one character being one byte.
 */
import { fileResponse } from '../http/files.ts';

/**
 * The title sits at height 770. One line break follows it and another precedes each line, so the
 * first line of text is at 770 - 44 = 726.
 */
const LINE_HEIGHT = 22;

/** The font's encoding covers French and English. Other characters become a question mark. */
const toPdfText = (line: string) => {
  // The euro sign must be replaced before the last step, which would turn it into a question mark.
  // WinAnsiEncoding has it at byte 80 (hexadecimal).
  const latin = line
    .replaceAll('’', "'")
    .replaceAll('€', '\x80')
    .replace(/[^\x20-\xff]/g, '?');
  // Unescaped parentheses or backslashes would change where the PDF string ends or what it
  // contains.
  return `(${latin.replace(/[\\()]/g, '\\$&')})`;
};

/** Creates a PDF of one page: a title and lines of text. */
const createPdf = (title: string, lines: string[]) => {
  const content = [
    'BT /F1 20 Tf 60 770 Td',
    `${toPdfText(title)} Tj`,
    `/F1 12 Tf ${LINE_HEIGHT} TL T*`,
    ...lines.map((line) => `T* ${toPdfText(line)} Tj`),
    'ET',
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let pdf = '%PDF-1.4\n';
  // The offset is read before the object is appended. The first is 9, the length of the header
  // line.
  const offsets = objects.map((object, index) => {
    const offset = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Entry 0 is the mandatory free entry, so five objects give a size of 6.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${pdf.length}\n%%EOF\n`;
  // Latin-1 writes one byte per character, which makes the lengths and offsets counted above
  // correct.
  return Buffer.from(pdf + table + end, 'latin1');
};

export const pdfResponse = (title: string, lines: string[]) =>
  fileResponse('document.pdf', createPdf(title, lines));
