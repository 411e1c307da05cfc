import { File } from 'expo-file-system';
import { setAuthorizationToken } from '@/core/http/client';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { files } from './files';

const mockWrite = jest.fn();
jest.mock('expo-file-system', () => ({
  Paths: { document: 'documents' },
  File: Object.assign(
    jest.fn((folder: string, name: string) => ({ uri: `${folder}/${name}`, write: mockWrite })),
    { preview: jest.fn() },
  ),
}));

const INVOICE = '/customer/orders/order_next/download_invoices';

let marketplace: Marketplace;
beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

const save = () =>
  files.saveAndOpen({
    address: `${marketplace.url}/api/v1${INVOICE}`,
    headers: { Authorization: 'token' },
    name: '../invoice.pdf',
    mimeType: 'application/pdf',
  });

it('saves a document in the app and opens it', async () => {
  marketplace.mockResponse(`GET ${INVOICE}`, { body: '%PDF' });
  await save();
  expect(marketplace.requests[0]?.headers.authorization).toBe('token');
  expect(Buffer.from(mockWrite.mock.calls[0][0]).toString()).toBe('%PDF');
  const shown = expect.objectContaining({ uri: 'documents/-invoice.pdf' });
  expect(File.preview).toHaveBeenCalledWith(shown, { mimeType: 'application/pdf' });
});

it('does not save an error response as the document', async () => {
  mockWrite.mockClear();
  marketplace.mockResponse(`GET ${INVOICE}`, { status: 404, body: { error: 'No invoice yet' } });
  await expect(save()).rejects.toThrow('No invoice yet');
  expect(mockWrite).not.toHaveBeenCalled();
});

it('does not open a document that arrives after the customer has signed out', async () => {
  mockWrite.mockClear();
  marketplace.mockResponse(`GET ${INVOICE}`, { body: '%PDF' });
  const saving = save();
  setAuthorizationToken('token of the next customer');
  await saving;
  setAuthorizationToken(null);
  expect(mockWrite).not.toHaveBeenCalled();
});
