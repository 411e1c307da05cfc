import { Directory, File, Paths } from 'expo-file-system';
import { setAuthorizationToken } from '@/core/http/client';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { files } from './files';

const INVOICE = '/customer/orders/order_next/download_invoices';

let marketplace: Marketplace;
const preview = jest.spyOn(File, 'preview');

beforeEach(async () => {
  marketplace = await openMarketplace();
  preview.mockReset().mockResolvedValue();
});
afterEach(() => {
  files.deleteAll();
  return marketplace.close();
});

const save = () =>
  files.saveAndOpen({
    address: `${marketplace.url}/api/v1${INVOICE}`,
    headers: { Authorization: 'token' },
    name: '../invoice.pdf',
    mimeType: 'application/pdf',
  });

const listOpened = () => preview.mock.calls.map(([file]) => file as File);
const listSaved = (folder: Directory = Paths.document): string[] =>
  folder.list().flatMap((entry) => (entry instanceof Directory ? listSaved(entry) : [entry.uri]));

it('saves documents with the same name separately, and opens them', async () => {
  for (const body of ['%PDF 1', '%PDF 2']) {
    marketplace.mockResponse(`GET ${INVOICE}`, { body, times: 1 });
    await save();
  }
  expect(marketplace.requests[0]?.headers.authorization).toBe('token');
  expect(listOpened().map((file) => [file.name, file.textSync()])).toEqual([
    ['-invoice.pdf', '%PDF 1'],
    ['-invoice.pdf', '%PDF 2'],
  ]);
  expect(preview).toHaveBeenCalledWith(expect.anything(), { mimeType: 'application/pdf' });
});

it('deletes all saved documents', async () => {
  marketplace.mockResponse(`GET ${INVOICE}`, { body: '%PDF' });
  await save();
  await save();
  expect(listSaved()).toHaveLength(2);
  files.deleteAll();
  expect(listSaved()).toEqual([]);
});

it('does not save an error response as the document', async () => {
  marketplace.mockResponse(`GET ${INVOICE}`, { status: 404, body: { error: 'No invoice yet' } });
  await expect(save()).rejects.toThrow('No invoice yet');
  expect(listSaved()).toEqual([]);
});

it('does not save a document that arrives after the customer has signed out', async () => {
  marketplace.mockResponse(`GET ${INVOICE}`, { body: '%PDF' });
  const saving = save();
  setAuthorizationToken('token of the next customer');
  await saving;
  setAuthorizationToken(null);
  expect(listSaved()).toEqual([]);
});
