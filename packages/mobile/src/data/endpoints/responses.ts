import { get } from '@/core/http/client';
import { unreadableResponse } from '@/core/http/errorTexts';

/** Most responses contain the result in `data`. */
export type DataResponse<Data> = { data: Data };

/** Some endpoints only wrap the result in `data` sometimes: `unwrapData` reads both forms. */
export type MaybeWrapped<Data> = Data | DataResponse<Data>;

export const unwrapData = <Data>(payload: MaybeWrapped<Data>): Data =>
  typeof payload === 'object' && payload !== null && 'data' in payload ? payload.data : payload;

type Received<Data> = Data | null | undefined;

/** Throws an error with a message for the customer if the response contains no record. */
export const readRecord = <Data extends object>(record: Received<Data>) => {
  if (typeof record !== 'object' || record === null) throw unreadableResponse(record);
  return record;
};

/** The server can send null instead of an empty list. */
export const readList = <Item>(list: Received<Item[]>) => {
  if (list === null) return [];
  if (!Array.isArray(list)) throw unreadableResponse(list);
  return list;
};

export const requireData = async <Data extends object>(request: Promise<Received<DataResponse<Data>>>) => ({
  data: readRecord((await request)?.data),
});

type Options = Parameters<typeof get>[1];

export const getRecord = <Data extends object>(path: string, options?: Options) =>
  requireData(get<Received<DataResponse<Data>>>(path, options));

export const getList = async <Item>(path: string, options?: Options) => {
  const response = await get<Received<DataResponse<Item[]>>>(path, options);
  return { data: readList(response?.data) };
};
