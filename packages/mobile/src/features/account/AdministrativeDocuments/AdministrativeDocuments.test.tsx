import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { CafDocuments } from './CafDocuments';
import { TaxDocuments } from './TaxDocuments';

const LIST = 'GET /customer/administrative_documents';
const EMPTY = 'Your certificates will appear here when they are available.';
const FAQ = 'All about your certificates';

let marketplace: Marketplace;

const certificate = (id: string, period: { year: number; month?: number }) => ({
  address: '12 Rue des Martyrs, 75009 Paris',
  pro_first_name: 'Yasmine',
  pdf_url: `${marketplace.url}/api/v1/${id}.pdf`,
  ...period,
});

const mockDocuments = (lists: { tax?: object[]; caf?: object[] }) =>
  marketplace.mockResponse(LIST, { body: { data: { tax: [], caf: [], ...lists } } });

beforeEach(async () => {
  marketplace = await openMarketplace();
  setDateLocale();
});
afterEach(async () => {
  resetStandIns();
  await marketplace.close();
});

it('shows the FAQ only in a tab that has certificates', async () => {
  mockDocuments({ caf: [certificate('march', { year: 2023, month: 3 })] });
  await render(
    <>
      <TaxDocuments />
      <CafDocuments />
    </>,
    withProviders(),
  );
  await screen.findByText('March 2023 - Yasmine');
  expect(screen.getAllByText(EMPTY)).toHaveLength(1);
  expect(screen.getAllByText(FAQ)).toHaveLength(1);
  expect(marketplace.requests).toHaveLength(1);
});

it.each([
  ['2022 - Yasmine', 'CI_tolvik_2022_Yasmine.pdf', { year: 2022 }, <TaxDocuments key="tax" />],
  [
    'March 2023 - Yasmine',
    'CAF_tolvik_2023_3_Yasmine.pdf',
    { year: 2023, month: 3 },
    <CafDocuments key="caf" />,
  ],
])(
  'downloads %s as its own file, and shows an error when the download fails',
  async (label, name, period, tab) => {
    const list = [certificate('one', period)];
    mockDocuments({ tax: list, caf: list });
    await render(tab, withProviders());
    await screen.findByText(label);
    await fireEvent.press(screen.getByRole('button', { name: 'Download' }));
    expect(standIns.calls).toContainEqual(
      expect.objectContaining({ service: 'files', args: [expect.objectContaining({ name })] }),
    );
    await screen.findByRole('alert');
    expect(screen.getByRole('button', { name: 'Download' })).not.toBeBusy();
  },
);

it('keeps the certificates on screen during a refetch, and shows an error when the refetch fails', async () => {
  mockDocuments({ tax: [certificate('one', { year: 2022 })] });
  await render(<TaxDocuments />, withProviders());
  await screen.findByText('2022 - Yasmine');

  marketplace.mockResponse(LIST, { status: 500, body: { error: 'Out of order' } });
  await fireEvent(screen.getByTestId('documents'), 'refresh');
  expect(screen.getByText('2022 - Yasmine')).toBeVisible();
  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent('Out of order'));
});
