import { get } from '@/data/http/client';
import { unreadableAnswer } from '@/data/http/errorTexts';

/** Most answers hold what was asked for in `data`. */
export type Answer<Data> = { data: Data };

/** Some do so on one day and not on another: `unwrapAnswer` reads both. */
export type Wrapped<Data> = Data | Answer<Data>;

type Received<Data> = Data | null | undefined;

/** Without the record, the request has failed: its error has a text for the customer. */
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
