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
    name: 'invoice.pdf',
    mimeType: 'application/pdf',
  });
const listSaved = (folder: Directory = Paths.document): string[] =>
  folder.list().flatMap((entry) => (entry instanceof Directory ? listSaved(entry) : [entry.uri]));

it('opens the latest version of a document, and deletes all documents', async () => {
  for (const body of ['%PDF first', '%PDF 2']) {
    marketplace.mockResponse(`GET ${INVOICE}`, { body, times: 1 });
    await save();
    const [file, options] = preview.mock.lastCall ?? [];
    expect([(file as File).textSync(), options]).toEqual([body, { mimeType: 'application/pdf' }]);
  }
  expect(marketplace.requests[0]?.headers.authorization).toBe('token');
  expect(listSaved()).toHaveLength(1);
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
