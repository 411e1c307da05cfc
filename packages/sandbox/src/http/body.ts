import { type Call, Refusal } from './answer.ts';
import { text } from './text.ts';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record that the body holds under a name, as in `{user: {...}}`. */
export const recordOf = ({ body }: Call, name: string): Fields => {
  const record = isRecord(body) ? body[name] : undefined;
  if (isRecord(record)) return record;
  throw new Refusal(400, {
    error: text(`Il manque « ${name} » dans la requête`, `The request lacks "${name}"`),
  });
};

export const textOf = (record: Fields, name: string) => {
  const value = record[name];
  return typeof value === 'string' ? value.trim() : '';
};
