import { get } from '@/data/http/client';
import { unreadableAnswer } from '@/data/http/errorTexts';

/** Most answers hold what was asked for in `data`. */
export type Answer<Data> = { data: Data };

/** Some endpoints wrap their answer in `data`, or not: `unwrapAnswer` reads both. */
export type Wrapped<Data> = Data | Answer<Data>;

export const unwrapAnswer = <Answer>(payload: Answer | { data: Answer }): Answer =>
  typeof payload === 'object' && payload !== null && 'data' in payload ? payload.data : payload;

type Received<Data> = Data | null | undefined;

/** Throws an error with a message for the customer when the response has no such record. */
export const readRecord = <Data extends object>(record: Received<Data>) => {
  if (typeof record !== 'object' || record === null) throw unreadableAnswer(record);
  return record;
};

/** The marketplace may send null in place of an empty list. */
export const readList = <Item>(list: Received<Item[]>) => {
  if (list === null) return [];
  if (!Array.isArray(list)) throw unreadableAnswer(list);
  return list;
};

export const withRecord = async <Data extends object>(request: Promise<Received<Answer<Data>>>) => ({
  data: readRecord((await request)?.data),
});

type Options = Parameters<typeof get>[1];

export const getRecord = <Data extends object>(path: string, options?: Options) =>
  withRecord(get<Received<Answer<Data>>>(path, options));

export const getList = async <Item>(path: string, options?: Options) => {
  const answer = await get<Received<Answer<Item[]>>>(path, options);
  return { data: readList(answer?.data) };
};
