import { unreadableAnswer } from '@/data/http/errorTexts';

/** Some endpoints wrap their answer in `data`, others do not. */
export const unwrapAnswer = <Answer>(payload: Answer | { data: Answer }): Answer =>
  typeof payload === 'object' && payload !== null && 'data' in payload ? payload.data : payload;

/** What every screen reads must be there: an answer of another form is a failure, not an empty success. */
export const readList = <Item>(payload: Item[] | { data: Item[] }) => {
  const list = unwrapAnswer(payload);
  if (!Array.isArray(list)) throw unreadableAnswer(payload);
  return list;
};

export const readRecord = <Value extends object>(payload: Value | { data: Value }) => {
  const record = unwrapAnswer(payload);
  if (typeof record !== 'object' || record === null) throw unreadableAnswer(payload);
  return record;
};
