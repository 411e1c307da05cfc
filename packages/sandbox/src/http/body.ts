import { type Call, HttpError } from './response.ts';
import { text } from './text.ts';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fields of the body; none if the body is not an object. */
export const getBodyFields = ({ body }: Call): Fields => (isRecord(body) ? body : {});

/** An object inside the body, such as `user` in `{user: {...}}`. Answers 400 if it is missing. */
export const getBodyObject = (call: Call, name: string): Fields => {
  const record = getBodyFields(call)[name];
  if (isRecord(record)) return record;
  throw new HttpError(400, {
    error: text(`Il manque « ${name} » dans la requête`, `The request lacks "${name}"`),
  });
};

export const getText = (record: Fields, name: string) => {
  const value = record[name];
  return typeof value === 'string' ? value.trim() : '';
};
